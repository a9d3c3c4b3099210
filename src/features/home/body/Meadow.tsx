import { StyleSheet } from 'react-native';
import { useAuth } from '@/session';
import { Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

/** The picture at the end of the home tab: space to scroll the last section above the Trade and Draw buttons. */
export function Meadow() {
  const picture = useAuth((state) => state.homeData.appTheme.meadowImagePath);
  return <Picture source={picture} size={SCREEN_WIDTH} contentFit="cover" style={styles.ground} />;
}

const styles = StyleSheet.create({
  ground: { width: SCREEN_WIDTH, height: Math.min(400, 0.47 * SCREEN_HEIGHT) },
});
