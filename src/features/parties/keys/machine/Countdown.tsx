import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createFrames, FrameStack } from '@/ui/frames';
import type { ReelPlay } from '@/ui/reels';
import { keyArt } from '../keyArt';
import type { Draw } from './Halves';

const DIGITS = Array.from({ length: 10 }, (_, digit) => keyArt(`kuji/timer_${digit}.png`));

interface CountdownProps {
  play: ReelPlay<Draw>;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** From 9 to 0; dark before the start and after the last second. */
export function Countdown({ play, size, style }: CountdownProps) {
  const [digit] = useState(() => createFrames(-1));
  useEffect(
    () =>
      play.subscribe(() => {
        const { step, left } = play.get();
        digit.set(step === 'ready' ? -1 : left - 1);
      }),
    [play, digit],
  );
  return <FrameStack frames={digit} pictures={DIGITS} size={size} style={style} />;
}
