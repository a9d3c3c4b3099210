import { StyleSheet, Text, type TextProps } from 'react-native';
import { DISPLAY_FONT, wholeLines, wholeWords, withFallback } from '../theme/fontFamilies';
import { ThemeColors } from '../theme';

interface FontTextProps extends TextProps {
  /** Another font family. A `fontFamily` in `style` has no effect. */
  font?: string;
}

/** Text in the hand-written font. Its ’ is as wide as a letter and would tear words apart, so it is replaced by '. */
export function FontText({ font, style, children, ...rest }: FontTextProps) {
  const family = font ? { fontFamily: withFallback(font) } : styles.display;
  return (
    <Text
      allowFontScaling={false}
      lineBreakStrategyIOS="standard"
      {...rest}
      style={[styles.ink, style, family]}
    >
      {typeof children === 'string' ? children.replaceAll('’', "'") : children}
    </Text>
  );
}

const styles = StyleSheet.create({
  ink: { color: ThemeColors.black, ...wholeLines, ...wholeWords },
  display: { fontFamily: withFallback(DISPLAY_FONT) },
});
