import { StyleSheet, View } from 'react-native';
import { SpriteView } from '@/platform/sprite';
import { grabbable, MotionView, Picture } from '@/ui';
import { accessiblePress, useDrag } from '@/ui/drag';
import type { SwimmingCharacter } from './SwimmingCharacter';

interface SwimmerProps {
  swimmer: SwimmingCharacter;
  picture: string;
  name: string;
  onTouch: () => void;
}

const breathe = [{}, { scaleY: 0.95 }, {}];

/** A swimmer on the screen. A finger lifts it and carries it about. */
export function Swimmer({ swimmer, picture, name, onTouch }: SwimmerProps) {
  const drag = useDrag({
    onStart(point) {
      onTouch();
      // `onTouch` picks up every swimmer but the mascot, which swims on.
      if (swimmer.isPicked) swimmer.follow(point);
    },
    onMove: (point) => swimmer.follow(point),
    onDrop: () => swimmer.release(),
    onCancel: () => swimmer.release(),
  });
  const box = { width: swimmer.width, height: swimmer.height };
  return (
    <SpriteView sprite={swimmer.sprite} style={[styles.place, box]}>
      <View
        {...drag}
        role="button"
        aria-label={name}
        {...accessiblePress(() => {
          onTouch();
          swimmer.release();
        })}
        style={[box, grabbable]}
      >
        <MotionView frames={breathe} duration={1000} times={Infinity}>
          <Picture source={picture} size={swimmer.width} style={box} />
        </MotionView>
      </View>
    </SpriteView>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', left: 0, top: 0 } });
