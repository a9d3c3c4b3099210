import { StyleSheet, View } from 'react-native';
import type { TycoonGameInfo } from '@/api/tycoonGame';
import { Picture, SCREEN_HEIGHT, Text, ThemeColors } from '@/ui';

interface CustomerCountProps {
  ui: TycoonGameInfo['tycoonGameUi'];
  gone: number;
  all: number;
}

/** How many customers have had their turn. */
export const CustomerCount = ({ ui, gone, all }: CustomerCountProps) => (
  <View style={styles.place} pointerEvents="none">
    <Picture source={ui.customerCountImage} size={WIDTH} style={styles.plate} />
    <Picture source={ui.counterIconImage} size={ICON} style={styles.icon} />
    <Text style={styles.text}>{`${gone}/${all}`}</Text>
  </View>
);

const H = SCREEN_HEIGHT;
const WIDTH = 0.2 * H;
const ICON = 0.07 * H;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0.01 * H, top: 0.03 * H, width: WIDTH, height: 0.06 * H },
  plate: { position: 'absolute', width: WIDTH, height: 0.06 * H },
  icon: { position: 'absolute', top: -0.01 * H, width: ICON, height: ICON },
  text: {
    position: 'absolute',
    left: 0.085 * H,
    top: 0.013 * H,
    fontSize: 0.025 * H,
    lineHeight: 0.032 * H,
    fontWeight: 'bold',
    color: ThemeColors.white,
  },
});
