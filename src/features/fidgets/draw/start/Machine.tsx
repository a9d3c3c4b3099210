import { StyleSheet } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { MotionView, Picture, SCREEN_HEIGHT } from '@/ui';

const PICTURE = `${IMAGE_CDN_URL}/draw/machine.png`;
/** Smaller on low screens: the panel below needs the space. */
export const MACHINE_HEIGHT = Math.min(210, SCREEN_HEIGHT * 0.21);
const WIDTH = MACHINE_HEIGHT / 1.1;

const hop = [
  {},
  { at: 0.2, scaleX: 1.08, scaleY: 0.88 },
  { at: 0.5, scaleX: 0.95, scaleY: 1.07, y: -7 },
  { at: 0.75, scaleX: 1.03, scaleY: 0.97 },
  {},
];
const rattle = [
  { x: -4, rotation: -4 },
  { x: 4, rotation: 4 },
];

/** Hops when the player chooses another number of fidgets, and rattles while they are drawn. */
export function Machine({ amount, isDrawing }: { amount: number; isDrawing: boolean }) {
  return (
    <MotionView
      frames={rattle}
      duration={70}
      times={Infinity}
      alternate
      play={isDrawing}
      pointerEvents="none"
      style={styles.foot}
    >
      <MotionView frames={hop} duration={380} play={amount} style={styles.foot}>
        <Picture source={PICTURE} size={MACHINE_HEIGHT} style={styles.picture} />
      </MotionView>
    </MotionView>
  );
}

const styles = StyleSheet.create({
  foot: { transformOrigin: 'bottom' },
  picture: { width: WIDTH, height: MACHINE_HEIGHT },
});
