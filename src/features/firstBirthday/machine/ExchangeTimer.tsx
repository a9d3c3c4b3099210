import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { createFrames, FrameStack } from '@/ui/frames';
import { birthdayArt } from '../birthdayArt';

/** The clock of the machine. All its numbers are loaded from the start on. */
export function ExchangeTimer({ drawTime, style }: { drawTime: number; style?: StyleProp<ViewStyle> }) {
  const [frames] = useState(() => createFrames(drawTime));
  useEffect(() => frames.set(drawTime), [frames, drawTime]);
  return <FrameStack frames={frames} pictures={birthdayArt.digits} size={120} style={style} />;
}
