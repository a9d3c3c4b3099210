import { useLayoutEffect, useState } from 'react';
import { createFrames, FrameStack } from '@/ui/frames';
import { rideFile } from '../rideArt';
import { CLOCK } from './places';

const digits = ['0', '1', '2', '3', '4V3', '5V3', '6', '7', '8', '9'].map((name) =>
  rideFile(`Timer_${name}.png`),
);

/** How long the player has before the train pulls its levers by itself. */
export function DrawCount({ remainingTime }: { remainingTime: number }) {
  const [frames] = useState(() => createFrames(remainingTime));
  useLayoutEffect(() => frames.set(remainingTime), [frames, remainingTime]);
  return <FrameStack frames={frames} pictures={digits} size={CLOCK.width} style={CLOCK} />;
}
