import { StyleSheet, View } from 'react-native';

interface StonesProps {
  /** How far right of the middle the path begins and ends. */
  from: number;
  to: number;
}

const COUNT = 4;
const STEP = 19;
const MARGIN = 8;
export const STONES_HEIGHT = COUNT * STEP + 2 * MARGIN;

/** Stepping stones that lead from one book to the next. */
export const Stones = ({ from, to }: StonesProps) => (
  <View style={styles.path} aria-hidden>
    {Array.from({ length: COUNT }, (_, at) => {
      const share = (at + 0.5) / COUNT;
      // The path begins and ends straight down, and goes sideways in between.
      const across = share * share * (3 - 2 * share);
      const translateX = from + (to - from) * across;
      return <View key={at} style={[styles.stone, { top: at * STEP, transform: [{ translateX }] }]} />;
    })}
  </View>
);

const styles = StyleSheet.create({
  path: { alignSelf: 'center', width: 26, height: COUNT * STEP, marginVertical: MARGIN },
  stone: {
    position: 'absolute',
    width: 26,
    height: 13,
    borderRadius: 13,
    backgroundColor: '#FFFFFF',
    boxShadow: 'inset 0 -3px 0 #D9C7F2, 0 3px 5px rgba(76, 48, 140, 0.18)',
  },
});
