import { StyleSheet, type TextProps } from 'react-native';
import { Text, ThemeColors } from '@/ui';
import { parseMarks } from './parseMarks';

/** A text of the back end with its bold, italic and underlined words. */
export const MarkedText = ({ text, ...rest }: TextProps & { text: string }) => (
  <Text {...rest}>
    {parseMarks(text).map(({ text: words, mark }, at) => (
      // The index can be the key: the pieces of one text never change their places.
      <Text key={at} style={mark && styles[mark]}>
        {words}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  b: { fontWeight: 'bold', color: ThemeColors.black },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
});
