import { useEffect, useState, type Ref } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { createSprite, SpriteView } from '@/platform/sprite';
import { FrameStack } from '@/ui/frames';
import { wobble } from '@/ui/squish';
import { places } from './layout';
import { eaterFaces } from './snackPictures';
import type { SnackTime } from './SnackTime';

interface EaterProps {
  time: SnackTime;
  /** What makes it the place to bring food to. */
  zone: { ref: Ref<View>; onLayout: (event: LayoutChangeEvent) => void };
}

/** The octopus behind the table. It is soft: each bite makes it wobble. */
export function Eater({ time: { events, face }, zone }: EaterProps) {
  const [body] = useState(() => createSprite());
  useEffect(() => {
    let stop = () => {};
    const forget = events.add((event) => {
      if (event !== 'bite') return;
      stop();
      stop = wobble(body, places.eater.height, 0.2);
    });
    return () => {
      forget();
      stop();
    };
  }, [events, body]);
  return (
    <View {...zone} style={places.eater} pointerEvents="none">
      <SpriteView sprite={body} style={styles.whole}>
        <FrameStack frames={face} pictures={eaterFaces} size={places.eater.width} style={styles.whole} />
      </SpriteView>
    </View>
  );
}

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
