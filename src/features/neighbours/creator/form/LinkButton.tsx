import { StyleSheet } from 'react-native';
import { PressableOpacity, Text } from '@/ui';

/** Underlined words that do something. */
export const LinkButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressableOpacity
    activeOpacity={0.5}
    hitSlop={{ top: 10, bottom: 10, left: 5, right: 5 }}
    onPress={onPress}
    style={styles.button}
  >
    <Text style={styles.text}>{text}</Text>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  button: { flexShrink: 1 },
  text: {
    fontSize: 13,
    lineHeight: 18,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    color: '#E0268E',
  },
});
