import { StyleSheet } from 'react-native';
import { ThemeColors } from '@/ui';

/** Of a row of buttons, to its width. */
export const BUTTTON_HEIGHT_RATIO = 0.15;

export const tradeBoardStyles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    width: '100%',
    aspectRatio: 1 / BUTTTON_HEIGHT_RATIO,
    paddingHorizontal: 3,
    borderColor: ThemeColors.lighterGrayBorder,
  },
  itemText: { width: 55, alignSelf: 'center' },
});
