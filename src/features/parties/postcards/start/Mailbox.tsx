import { StyleSheet, View } from 'react-native';
import { MotionView, Picture, SCREEN_HEIGHT } from '@/ui';
import { raffleArt } from '../raffleArt';

const HEIGHT = 0.38 * SCREEN_HEIGHT;
const WIDTH = (HEIGHT * 555) / 868;
const ENVELOPE = 0.06 * SCREEN_HEIGHT;
const FLIGHT_MS = 5200;

/** Letters fly in from both sides, and the mailbox swallows them. */
export const Mailbox = () => (
  <View pointerEvents="none" style={styles.place}>
    <MotionView frames={gulp} duration={FLIGHT_MS / 2} times={Infinity} style={styles.box}>
      <Picture source={raffleArt('mailBox')} size={HEIGHT} style={styles.box} />
    </MotionView>
    {flights.map((frames, index) => (
      <MotionView
        key={index}
        frames={frames}
        duration={FLIGHT_MS}
        delay={(index * FLIGHT_MS) / 2}
        times={Infinity}
        style={styles.envelope}
      >
        <Picture source={raffleArt('reply')} size={ENVELOPE} style={styles.picture} />
      </MotionView>
    ))}
  </View>
);

/** From one side into the slot, then a rest. */
const flightFrom = (side: 1 | -1) => [
  { opacity: 0, x: side * WIDTH * 1.1, y: -HEIGHT * 0.1, rotation: side * 30, scale: 0.7 },
  { at: 0.12, x: side * WIDTH * 0.9, y: -HEIGHT * 0.22, rotation: side * 16 },
  { at: 0.3, x: side * WIDTH * 0.4, y: -HEIGHT * 0.24, rotation: side * -8 },
  { at: 0.44, scale: 0.8 },
  { at: 0.5, opacity: 0, scale: 0.2, y: 6 },
  { opacity: 0, scale: 0.2, y: 6 },
];
const flights = [flightFrom(-1), flightFrom(1)];

const gulp = [
  {},
  { at: 0.86 },
  { at: 0.92, scaleX: 1.04, scaleY: 0.96, y: HEIGHT * 0.02 },
  { at: 0.97, scaleX: 0.98, scaleY: 1.02, y: HEIGHT * -0.01 },
  {},
];

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: 0.2 * SCREEN_HEIGHT,
    width: WIDTH,
    height: HEIGHT,
  },
  box: { width: WIDTH, height: HEIGHT },
  envelope: { position: 'absolute', left: (WIDTH - ENVELOPE) / 2, top: HEIGHT * 0.3, opacity: 0 },
  picture: { width: ENVELOPE, height: ENVELOPE },
});
