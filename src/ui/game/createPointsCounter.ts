import { createSprite, createSpriteText } from '@/platform/sprite';

const JUMP_MS = 200;

/**
 * The points of a play for a `PointsPill`. It jumps a little at each change, moved by the game's loop: points come with
 * taps, and browsers take long to begin a glide.
 */
export function createPointsCounter() {
  const pill = createSprite();
  const text = createSpriteText('0');
  let rest = 0;
  return {
    pill,
    text,
    show(points: number) {
      text.set(String(points));
      rest = JUMP_MS;
    },
    step(dt: number) {
      if (rest <= 0) return;
      rest = Math.max(0, rest - dt);
      pill.set({ scale: 1 + (0.1 * rest) / JUMP_MS });
    },
  };
}

export type PointsCounter = ReturnType<typeof createPointsCounter>;
