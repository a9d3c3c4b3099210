import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { createSprite, SpriteView } from '@/platform/sprite';
import { Picture, SCREEN_WIDTH } from '@/ui';
import { PHASE_MS, type TripPhase } from '../flight/BubbleTrip';
import { GROUND_Y, SCENE_HEIGHT, SCENE_WIDTH, SKY_Y, tripPicture } from './layout';

const HIGH_UP: readonly TripPhase[] = ['rising', 'flying', 'turning'];
export const isHighUp = (phase: TripPhase) => HIGH_UP.includes(phase);

interface TripSceneProps {
  phase: TripPhase;
  /** Stands on the meadow and stays there when the bubble leaves. */
  children: ReactNode;
}

/** The tall picture behind everything, from the meadow to the stars. */
export function TripScene({ phase, children }: TripSceneProps) {
  const [scene] = useState(() => createSprite({ y: GROUND_Y, opacity: 0 }));
  const isKnown = useRef(false);
  useEffect(() => {
    // Until it is known where the fidget is, the scene stays where it was.
    if (phase === 'loading') return;
    const y = isHighUp(phase) ? SKY_Y : GROUND_Y;
    if (phase === 'rising' || phase === 'sinking') void scene.glide({ y }, { duration: PHASE_MS[phase] });
    else if (scene.get().y !== y) scene.set({ y });
    if (!isKnown.current) void scene.glide({ opacity: 1 }, { duration: 250 });
    isKnown.current = true;
  }, [scene, phase]);
  return (
    <SpriteView sprite={scene} style={styles.scene} pointerEvents="box-none">
      <Picture source={tripPicture('bg2.png')} contentFit="fill" style={styles.picture} />
      {children}
    </SpriteView>
  );
}

const styles = StyleSheet.create({
  scene: {
    position: 'absolute',
    top: 0,
    left: (SCREEN_WIDTH - SCENE_WIDTH) / 2,
    width: SCENE_WIDTH,
    height: SCENE_HEIGHT,
  },
  picture: { position: 'absolute', width: SCENE_WIDTH, height: SCENE_HEIGHT },
});
