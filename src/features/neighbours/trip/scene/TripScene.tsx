import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createSprite, SpriteView } from '@/platform/sprite';
import { seasonalName } from '@/session';
import { gradient, Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { PHASE_MS, type TripPhase } from '../flight/BubbleTrip';
import { DriftingClouds } from './Clouds';
import { SCENE_Y_ON_GROUND, SCENE_HEIGHT, SCENE_WIDTH, SKY_Y, tripPicture } from './layout';

const HIGH_UP: readonly TripPhase[] = ['rising', 'flying', 'turning'];
export const isHighUp = (phase: TripPhase) => HIGH_UP.includes(phase);

interface SceneLayerProps {
  phase: TripPhase;
  children: ReactNode;
}

/** A layer as tall as the whole scene, from the meadow to the stars. It scrolls with the bubble. */
export function SceneLayer({ phase, children }: SceneLayerProps) {
  const [layer] = useState(() => createSprite({ y: SCENE_Y_ON_GROUND, opacity: 0 }));
  const isPlaced = useRef(false);
  useEffect(() => {
    // Until the back end has said whether a fidget is up in the air, the scene stays where it was.
    if (phase === 'loading') return;
    const y = isHighUp(phase) ? SKY_Y : SCENE_Y_ON_GROUND;
    const isFirst = !isPlaced.current;
    isPlaced.current = true;
    if (phase === 'rising' || phase === 'sinking') void layer.glide({ y }, { duration: PHASE_MS[phase] });
    else if (isFirst || layer.get().y !== y) layer.set({ y, opacity: 1 });
  }, [layer, phase]);
  return (
    <SpriteView sprite={layer} style={styles.layer} pointerEvents="box-none">
      {children}
    </SpriteView>
  );
}

/** The tall picture behind everything. */
export const TripScene = ({ phase }: { phase: TripPhase }) => (
  <SceneLayer phase={phase}>
    <View style={styles.draft} />
    <Picture source={tripPicture(`${seasonalName('bg2')}.png`)} contentFit="fill" style={styles.picture} />
    {(isHighUp(phase) || phase === 'sinking') && <DriftingClouds top={SCREEN_HEIGHT * 0.06} />}
  </SceneLayer>
);

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: (SCREEN_WIDTH - SCENE_WIDTH) / 2,
    width: SCENE_WIDTH,
    height: SCENE_HEIGHT,
  },
  picture: { position: 'absolute', width: SCENE_WIDTH, height: SCENE_HEIGHT },
  /** Shown until the picture has loaded. */
  draft: {
    position: 'absolute',
    width: SCENE_WIDTH,
    height: SCENE_HEIGHT,
    ...gradient(
      'linear-gradient(#5B47C9, #8A63E8, #C78BF5, #FFA9DC, #FFD0E4, #FFE9D6, #C9EBFF, #8FD3FF 78%, #D6F7C8 84%, #3FBF86)',
    ),
  },
});
