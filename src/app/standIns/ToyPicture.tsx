import { StyleSheet, View } from 'react-native';
import { MotionView } from '@/ui';

const SIZE = 190;
const JUMP = 90;
const jumping = { duration: 420, times: Infinity, alternate: true } as const;

/** The toy in a stand-in ad: a round creature that jumps. */
export function ToyPicture({ color, shade }: { color: string; shade: string }) {
  return (
    <View style={styles.stage}>
      <MotionView
        {...jumping}
        frames={[
          { opacity: 0.28, scale: 1.05 },
          { opacity: 0.1, scale: 0.6 },
        ]}
        style={styles.shadow}
      />
      <MotionView
        {...jumping}
        frames={[
          { scaleX: 1.12, scaleY: 0.86 },
          { y: -JUMP, scaleX: 0.96, scaleY: 1.06 },
        ]}
        style={[styles.body, { backgroundColor: color, borderColor: shade }]}
      >
        <View style={styles.shine} />
        <View style={styles.eyes}>
          <View style={styles.eye} />
          <View style={styles.eye} />
        </View>
        <View style={styles.mouth} />
      </MotionView>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { width: SIZE, height: SIZE + JUMP + 20, justifyContent: 'flex-end', alignItems: 'center' },
  shadow: {
    position: 'absolute',
    bottom: 0,
    width: SIZE * 0.9,
    height: 26,
    borderRadius: 13,
    backgroundColor: '#3A2A5A',
  },
  body: {
    width: SIZE,
    height: SIZE * 0.9,
    marginBottom: 12,
    borderRadius: SIZE / 2,
    borderBottomWidth: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shine: {
    position: 'absolute',
    top: 22,
    left: 38,
    width: 42,
    height: 22,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.55)',
    transform: [{ rotate: '-24deg' }],
  },
  eyes: { flexDirection: 'row', gap: 46, marginTop: 20 },
  eye: { width: 18, height: 24, borderRadius: 12, backgroundColor: '#33234F' },
  mouth: {
    marginTop: 4,
    width: 34,
    height: 18,
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
    backgroundColor: '#33234F',
  },
});
