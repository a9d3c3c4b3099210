import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isMotionReduced } from '@/ui';

const STEP_MS = 400;
const LONGEST_STEP_MS = 1000;

/**
 * Calls `move` a few times a second while the screen is in front. Swimmers need no more: the device takes them from one
 * place to the next, and thirty of them with a hundred petals cost the script next to nothing.
 */
export function useTide(move: (elapsed: number) => void) {
  const isFocused = useIsFocused();
  const moveNow = useEffectEvent(move);
  useEffect(() => {
    if (!isFocused || isMotionReduced()) return;
    let last = performance.now();
    moveNow(STEP_MS);
    const timer = setInterval(() => {
      const now = performance.now();
      moveNow(Math.min(now - last, LONGEST_STEP_MS));
      last = now;
    }, STEP_MS);
    return () => clearInterval(timer);
  }, [isFocused]);
}
