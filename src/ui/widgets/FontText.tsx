import { Text, type TextProps } from 'react-native';
import { DISPLAY_FONT, wholeWords, withFallback } from '../theme/fontFamilies';
import { ThemeColors } from '../theme/ThemeColors';

interface FontTextProps extends TextProps {
  /** The only way to another family: one in `style` has no effect. */
  font?: string;
}

const ink = { color: ThemeColors.black, ...wholeWords };

/** Text in the hand-written font. */
export function FontText({ font = DISPLAY_FONT, style, ...rest }: FontTextProps) {
  return (
    <Text maxFontSizeMultiplier={1} {...rest} style={[ink, style, { fontFamily: withFallback(font) }]} />
  );
}
