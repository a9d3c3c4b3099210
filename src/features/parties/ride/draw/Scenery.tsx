import { StyleSheet } from 'react-native';
import { invisible, MotionView, Picture, SCREEN_HEIGHT, whole } from '@/ui';
import { rideFile } from '../rideArt';
import { comeIn, goAway } from './fades';
import { DESK, TRAIN } from './places';

const FADE_MS = 400;

interface SceneryProps {
  /** The train has left the station. */
  isUnderWay: boolean;
}

/** The train at its station, and then among the stars. */
export function Scenery({ isUnderWay }: SceneryProps) {
  return (
    <>
      <MotionView
        frames={comeIn}
        duration={FADE_MS}
        play={isUnderWay}
        style={[StyleSheet.absoluteFill, !isUnderWay && invisible]}
      >
        <Picture
          source={rideFile('Space_BG.png')}
          size={SCREEN_HEIGHT}
          contentFit="cover"
          isReady
          style={whole}
        />
      </MotionView>
      <Picture source={rideFile('Train_BG2.png')} size={TRAIN.width} style={TRAIN} />
      <MotionView frames={goAway} duration={FADE_MS} play={isUnderWay} style={TRAIN}>
        <Picture source={rideFile('Train_glitch_motion.gif')} size={TRAIN.width} style={whole} />
      </MotionView>
      <Picture source={rideFile('TrainFrame_Top2.png')} size={TRAIN.width} contentFit="fill" style={TRAIN} />
      <Picture source={rideFile('TrainFrame_Bottom.png')} size={DESK.width} style={DESK} />
    </>
  );
}
