import { Text as PlainText, type TextProps } from 'react-native';
import { ROUND_FONT, wholeWords } from '../theme/fontFamilies';
import { ThemeColors } from '../theme/ThemeColors';

const round = { fontFamily: ROUND_FONT, color: ThemeColors.titleActive, ...wholeWords };

/** Every text that is not hand-written. The system's font-size setting never enlarges it. */
export function Text({ style, ...rest }: TextProps) {
  return <PlainText allowFontScaling={false} {...rest} style={[round, style]} />;
}
