import { StyleSheet } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { Picture, SCREEN_WIDTH } from '@/ui';

const MEADOW = `${IMAGE_CDN_URL}/home/meadow.png`;

/** The end of the tab: room enough to scroll the last section free of the two buttons, and something to find there. */
export function Meadow() {
  return <Picture source={MEADOW} size={SCREEN_WIDTH} contentFit="cover" style={styles.ground} />;
}

const styles = StyleSheet.create({
  ground: { width: SCREEN_WIDTH, height: 400 },
});
