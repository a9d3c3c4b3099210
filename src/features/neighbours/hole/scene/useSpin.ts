import { useEffect, useRef, useState } from 'react';
import { createSprite, startFrameLoop } from '@/platform/sprite';
import { isMotionReduced } from '@/ui';

/** How much faster a busy hole turns than a calm one, in degrees a second. Negative: counterclockwise. */
const BUSY_SPEED = -540;
/** How quickly the hole reaches a new speed. A larger number is quicker. */
const GRIP = 5;
/** Extra turning slower than this, in degrees a second, is invisible, so it ends. */
const STILL = 1;

/** The extra turning of a busy hole, which speeds up and slows down smoothly. */
export function useSpin(isFast: boolean) {
  const [sprite] = useState(() => createSprite());
  const speed = useRef(0);
  useEffect(() => {
    if (isMotionReduced()) return;
    const wanted = isFast ? BUSY_SPEED : 0;
    if (speed.current === wanted) return;
    const stop = startFrameLoop((elapsed) => {
      const seconds = Math.min(elapsed, 100) / 1000;
      speed.current += (wanted - speed.current) * Math.min(1, GRIP * seconds);
      sprite.set({ rotation: (sprite.get().rotation + speed.current * seconds) % 360 });
      if (isFast || Math.abs(speed.current) > STILL) return;
      speed.current = 0;
      stop();
    });
    return stop;
  }, [sprite, isFast]);
  return sprite;
}
