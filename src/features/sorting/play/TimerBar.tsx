import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SpriteView } from '@/platform/sprite';
import { gradient, Picture } from '@/ui';
import { TIMER } from './layout';
import type { SortingScene } from './SortingScene';

/** What is left of the time. */
export const TimerBar = ({ scene, clockImagePath }: { scene: SortingScene; clockImagePath: string }) => (
  <View style={styles.strip} pointerEvents="none">
    <Picture source={clockImagePath} size={TIMER.clock} style={styles.clock} />
    <View style={styles.bar}>
      <SpriteView sprite={scene.time} style={styles.full} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: TIMER.strip,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  clock: { width: TIMER.clock, height: TIMER.clock },
  bar: {
    width: TIMER.width,
    height: TIMER.height,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: '#6A3BD1',
    borderRadius: TIMER.height / 2,
    backgroundColor: '#E6DBFF',
  },
  full: {
    width: TIMER.width,
    height: '100%',
    borderRadius: TIMER.height / 2,
    ...gradient('linear-gradient(#FFE14D, #FF8A3D)'),
    willChange: 'transform',
  } as ViewStyle,
});
