import { useEffect, useRef, useState } from 'react';
import { createSprite, startFrameLoop } from '@/platform/sprite';
import { isMotionReduced } from '@/ui';

/** Degrees a second, against the clock. */
const IDLE = -180;
const FAST = -720;
/** Part of the way to the new speed that is made in a second. */
const GRIP = 5;

/** The turning of the hole: it winds up and slows down, and never jumps. */
export function useSpin(isFast: boolean) {
  const [sprite] = useState(() => createSprite());
  const wanted = useRef(IDLE);
  useEffect(() => void (wanted.current = isFast ? FAST : IDLE), [isFast]);
  useEffect(() => {
    if (isMotionReduced()) return;
    let speed = IDLE;
    return startFrameLoop((elapsed) => {
      const seconds = Math.min(elapsed, 100) / 1000;
      speed += (wanted.current - speed) * Math.min(1, GRIP * seconds);
      sprite.set({ rotation: (sprite.get().rotation + speed * seconds) % 360 });
    });
  }, [sprite]);
  return sprite;
}
