import { StyleSheet, View } from 'react-native';
import type { NpcCardEntry } from './cardsOf';
import { NPCContainer } from './NPCContainer';
import { useNpcCards } from './useNpcCards';

/** The characters of today, two in a row. */
export function NpcGrid({ onPress }: { onPress: (entry: NpcCardEntry) => void }) {
  return (
    <View style={styles.grid}>
      {useNpcCards().map((entry) => (
        <NPCContainer key={entry.kind} entry={entry} onPress={() => onPress(entry)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 20 },
});
