import { StyleSheet, View } from 'react-native';
import { Icon, PressableOpacity, Text, ThemeColors } from '@/ui';
import type { Statement } from './statements';

interface StatementRowProps {
  statement: Statement;
  isTicked: boolean;
  onPress: () => void;
}

/** One of the statements that the player has to tick before deleting the account. A press anywhere on the row ticks it. */
export function StatementRow({ statement, isTicked, onPress }: StatementRowProps) {
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={isTicked}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.row, isTicked && styles.ticked]}
    >
      <View style={[styles.mark, isTicked && styles.tickedMark]}>
        <Icon name="checkmark" size={16} color={ThemeColors.white} />
      </View>
      <Text style={styles.text}>
        {statement.parts.map(({ text, isStrong }) => (
          <Text key={text} style={isStrong && styles.strong}>
            {text}
          </Text>
        ))}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 14,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: ThemeColors.white,
  },
  ticked: { borderColor: ThemeColors.pinkBackground, backgroundColor: '#FFF5FB' },
  mark: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.lightGray,
  },
  tickedMark: { backgroundColor: ThemeColors.primary },
  text: { flex: 1, fontSize: 15, lineHeight: 22, color: ThemeColors.body },
  strong: { fontWeight: 'bold', textDecorationLine: 'underline', color: ThemeColors.titleActive },
});
