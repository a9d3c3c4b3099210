import { StyleSheet, View } from 'react-native';
import { SpriteView } from '@/platform/sprite';
import { gradient, Picture } from '@/ui';
import { HEALTH } from './layout';
import type { StairScene } from './StairScene';

/** Runs out unless somebody jumps. */
export const HealthBar = ({ scene, faceImagePath }: { scene: StairScene; faceImagePath: string }) => (
  <View style={styles.strip} pointerEvents="none">
    <Picture source={faceImagePath} size={HEALTH.face} style={styles.face} />
    <View style={styles.bar}>
      <SpriteView sprite={scene.health} style={styles.full}>
        <SpriteView sprite={scene.flash} style={styles.flash} />
      </SpriteView>
    </View>
  </View>
);

const BORDER = 3;

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: HEALTH.strip,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    backgroundColor: 'rgba(255, 244, 251, 0.62)',
  },
  face: { width: HEALTH.face, height: HEALTH.face },
  bar: {
    width: HEALTH.width,
    height: HEALTH.height,
    overflow: 'hidden',
    borderWidth: BORDER,
    borderColor: '#FFFFFF',
    borderRadius: HEALTH.height / 2,
    backgroundColor: '#6B4BA8',
  },
  full: {
    width: HEALTH.width - 2 * BORDER,
    height: '100%',
    overflow: 'hidden',
    borderRadius: HEALTH.height / 2,
    ...gradient('linear-gradient(#FFA6D8, #FF3E9D)'),
  },
  flash: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF' },
});
