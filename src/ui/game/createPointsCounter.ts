import { createSprite, createSpriteText } from '@/platform/sprite';

const JUMP_MS = 200;

/**
 * The points of the current game for a `PointsPill`, which jumps a little at each change. Call `step` in each frame: it plays
 * the jump. `pill.glide` is too slow for this: browsers take long to begin one, and points may come with every tap.
 */
export function createPointsCounter() {
  const pill = createSprite();
  const text = createSpriteText('0');
  let jumpLeft = 0;
  return {
    pill,
    text,
    show(points: number) {
      text.set(String(points));
      jumpLeft = JUMP_MS;
    },
    step(dt: number) {
      if (jumpLeft <= 0) return;
      jumpLeft = Math.max(0, jumpLeft - dt);
      pill.set({ scale: 1 + (0.1 * jumpLeft) / JUMP_MS });
    },
  };
}

export type PointsCounter = ReturnType<typeof createPointsCounter>;
