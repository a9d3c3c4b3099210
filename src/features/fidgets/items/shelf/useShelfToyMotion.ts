import { useState } from 'react';
import { IMAGE_CDN_URL } from '@/api/config';
import { haptics } from '@/platform/haptics';
import { createSprite, type Sprite } from '@/platform/sprite';
import { useSound } from '@/ui';
import { wobble } from '@/ui/squish';
import { TOY_SIZE } from './caseSize';

const PUT_DOWN = `${IMAGE_CDN_URL}/sounds/put_down.mp3`;
const ABOVE = { y: -46, opacity: 0 };
/** How long the first toy waits before it falls: the sheet from which it was picked closes meanwhile. */
const FIRST_MS = 130;
/** The time between the falls of two toys. */
const STEP_MS = 90;

/** How the toys of a shelf move: each comes down with a soft knock and wobbles until it stands. */
export function useShelfToyMotion() {
  const [sprites] = useState(() => new Map<number, Sprite>());
  const knock = useSound(PUT_DOWN);

  const spriteOf = (itemId: number): Sprite => {
    const sprite = sprites.get(itemId) ?? createSprite();
    sprites.set(itemId, sprite);
    return sprite;
  };
  const setDown = (itemId: number) => {
    knock.play();
    haptics.trigger('impactMedium');
    wobble(spriteOf(itemId), TOY_SIZE, 0.2);
  };
  return {
    spriteOf,
    setDown,
    /** Keeps new toys out of sight above their places until `letFall`. To be called before they are rendered. */
    hideAbovePlace: (itemIds: readonly number[]) => {
      for (const itemId of itemIds) spriteOf(itemId).set(ABOVE);
    },
    letFall: (itemIds: readonly number[]) => {
      for (const [at, itemId] of itemIds.entries()) {
        const fall = { duration: 170, delay: FIRST_MS + at * STEP_MS, easing: 'cubicIn' as const };
        void spriteOf(itemId)
          .glide({ y: 0, opacity: 1 }, fall)
          .then((hasArrived) => hasArrived && setDown(itemId));
      }
    },
  };
}
