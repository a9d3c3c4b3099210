import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createSprite, SpriteView } from '@/platform/sprite';

/** White light over everything, behind which the scene begins anew. */
export function SceneChangeFlash({ isOn }: { isOn: boolean }) {
  const [light] = useState(() => createSprite({ opacity: 0 }));
  useEffect(() => {
    if (isOn) void light.glide({ opacity: 1 }, { duration: 300, easing: 'linear' });
    else if (light.get().opacity) void light.glide({ opacity: 0 }, { duration: 500, easing: 'cubicIn' });
  }, [light, isOn]);
  return (
    <SpriteView sprite={light} style={styles.light} pointerEvents="none">
      <View style={styles.white} />
    </SpriteView>
  );
}

const styles = StyleSheet.create({
  light: { ...StyleSheet.absoluteFill, zIndex: 20 },
  white: { flex: 1, backgroundColor: '#FFFFFF' },
});
