import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TycoonGameInfo } from '@/api/tycoonGame';
import { MotionView, Picture, SCREEN_HEIGHT, Text, ThemeColors } from '@/ui';

interface CustomerCountProps {
  ui: TycoonGameInfo['tycoonGameUi'];
  done: number;
  all: number;
}

const hop = [{ scale: 1.35 }, {}];

/**
 * How many of `all` customers are done. The drawing game counts every one who had their turn, the snack shop only those who
 * were served. A special guest served in the shop makes it one more than `all`: then the number is gold.
 */
export const CustomerCount = ({ ui, done, all }: CustomerCountProps) => (
  <View style={[styles.place, { top: Math.max(0.03 * H, useSafeAreaInsets().top) }]} pointerEvents="none">
    <Picture source={ui.customerCountImage} size={WIDTH} style={styles.plate} />
    <Picture source={ui.counterIconImage} size={ICON} style={styles.icon} />
    <MotionView key={done} frames={hop} duration={300} easing="springy" play={done > 0} style={styles.number}>
      <Text style={[styles.text, done > all && styles.more]}>{`${done}/${all}`}</Text>
    </MotionView>
  </View>
);

const H = SCREEN_HEIGHT;
const WIDTH = 0.2 * H;
const ICON = 0.07 * H;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0.01 * H, width: WIDTH, height: 0.06 * H },
  plate: { position: 'absolute', width: WIDTH, height: 0.06 * H },
  icon: { position: 'absolute', top: -0.01 * H, width: ICON, height: ICON },
  number: { position: 'absolute', left: 0.085 * H, top: 0.013 * H },
  text: {
    fontSize: 0.025 * H,
    lineHeight: 0.032 * H,
    fontWeight: 'bold',
    color: ThemeColors.white,
  },
  more: { color: '#FFE14D' },
});
