import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { createSprite, SpriteView } from '@/platform/sprite';
import { Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

interface BackgroundListProps {
  backgrounds: readonly string[];
  selected: number;
}

const MOVE_MS = 300;

/** The aquarium’s backgrounds side by side, one of them in sight. */
export function BackgroundList({ backgrounds, selected }: BackgroundListProps) {
  const [strip] = useState(() => createSprite({ x: -selected * SCREEN_WIDTH }));
  useEffect(() => {
    const x = -selected * SCREEN_WIDTH;
    if (x !== strip.get().x) void strip.glide({ x }, { duration: MOVE_MS });
  }, [strip, selected]);
  return (
    <SpriteView sprite={strip} style={styles.strip} pointerEvents="none">
      {backgrounds.map((picture) => (
        <Picture
          key={picture}
          source={picture}
          // The width in which the picture is loaded: it fills the screen's height, and is about twice as high as wide.
          size={SCREEN_HEIGHT / 2}
          contentFit="cover"
          style={styles.water}
        />
      ))}
    </SpriteView>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, top: 0, height: '100%', flexDirection: 'row' },
  water: { width: SCREEN_WIDTH, height: '100%' },
});
