import { StyleSheet, View } from 'react-native';
import { SpriteView } from '@/platform/sprite';
import { gradient, Picture } from '@/ui';
import { TIME } from './layout';
import type { MoleScene } from './MoleScene';

/** The time that is left. */
export const TimeBar = ({ scene, imagePath }: { scene: MoleScene; imagePath: string }) => (
  <View style={styles.strip} pointerEvents="none">
    <Picture source={imagePath} size={ICON} style={styles.icon} />
    <View style={styles.track}>
      <SpriteView sprite={scene.time} style={styles.full} />
    </View>
  </View>
);

const ICON = 0.8 * TIME.strip;

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: TIME.strip,
    paddingLeft: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  icon: { width: ICON, height: ICON },
  track: {
    width: TIME.width,
    height: TIME.height,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: '#876BED',
    borderRadius: TIME.height / 2,
    backgroundColor: '#FFFFFF',
  },
  full: {
    width: '100%',
    height: '100%',
    borderRadius: TIME.height / 2,
    ...gradient('linear-gradient(#A993FF, #876BED)'),
  },
});
