import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { startFrameLoop } from '@/platform/sprite';

const LONGEST_STEP = 100;

/**
 * Runs `step` before every drawn frame while the game runs and its screen is in front. `dt` is cut at 100 ms, so that
 * nothing jumps after a pause; `elapsed` is the whole time, for a clock that players must not be able to stop.
 */
export function useGameLoop(isRunning: boolean, step: (dt: number, elapsed: number) => void) {
  const isFocused = useIsFocused();
  const run = useEffectEvent((elapsed: number) => step(Math.min(elapsed, LONGEST_STEP), elapsed));
  const isOn = isRunning && isFocused;
  useEffect(() => (isOn ? startFrameLoop((elapsed) => run(elapsed)) : undefined), [isOn]);
}
