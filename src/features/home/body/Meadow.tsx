import { StyleSheet } from 'react-native';
import { useAuth } from '@/session';
import { Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

/** The end of the tab: room enough to scroll the last section free of the two buttons, and something to find there. */
export function Meadow() {
  const picture = useAuth((state) => state.homeData.appTheme.meadowImagePath);
  return <Picture source={picture} size={SCREEN_WIDTH} contentFit="cover" style={styles.ground} />;
}

const styles = StyleSheet.create({
  ground: { width: SCREEN_WIDTH, height: Math.min(400, 0.47 * SCREEN_HEIGHT) },
});
