import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';
import { ROUND_FONT, wholeWords } from '../theme/fontFamilies';

/**
 * Every text that is not in the hand-written font of `FontText`. The system's font-size setting never enlarges it, and
 * iPhones break Korean lines between words only.
 */
export function Text({ style, ...rest }: TextProps) {
  return (
    <PlainText
      allowFontScaling={false}
      lineBreakStrategyIOS="standard"
      {...rest}
      style={[styles.round, style]}
    />
  );
}

// No colour: a word within a text takes the colour of the text around it.
const styles = StyleSheet.create({ round: { fontFamily: ROUND_FONT, ...wholeWords } });
