import type { TextStyle } from 'react-native';
import { ROUND_FONT, ThemeColors } from '../theme';

export interface SwitchLabelProps {
  text: string;
  isShown: boolean;
}

/** The style of a label in `ViewSwitch`: larger and darker while its view is shown. The change is animated. */
export const switchLabelStyle = (isShown: boolean): TextStyle => ({
  fontFamily: ROUND_FONT,
  fontWeight: 'bold',
  fontSize: isShown ? 16 : 13,
  color: isShown ? ThemeColors.black : ThemeColors.messageGray,
  transitionProperty: ['fontSize', 'color'],
  transitionDuration: '300ms',
});
