import { useEffect, useEffectEvent } from 'react';
import { hasRarity, RARITY_INFO_ID, RARITY_ORDER_INDEX } from '@/api/items/records';
import { haptics } from '@/platform/haptics';
import type { DrawnItem } from '../drawnItems';
import { FILL_MS, type RevealPlan } from './revealTimes';
import type { DrawSounds } from '../useDrawSounds';

const isGrand = ({ rarityInfoId }: DrawnItem) =>
  (RARITY_ORDER_INDEX[rarityInfoId] ?? 0) <= (RARITY_ORDER_INDEX[RARITY_INFO_ID.LEGENDARY] ?? 0);

/** Lets each capsule be heard and felt as it opens. */
export function useRevealCues(
  items: readonly DrawnItem[],
  { contentAt }: RevealPlan,
  sounds: DrawSounds,
  isFilled: boolean,
) {
  const open = useEffectEvent((at: number) => {
    const opened = items.filter((_, index) => contentAt[index] === at);
    const isRare = opened.some(({ rarityInfoId }) => hasRarity(rarityInfoId));
    if (opened.some(isGrand)) sounds.success.play();
    (isRare ? sounds.reveal : sounds.pop).play();
    haptics.trigger(isRare ? 'impactHeavy' : 'impactLight');
  });
  const takeOff = useEffectEvent(() => sounds.whoosh.play());
  const wait = useEffectEvent(() =>
    [...new Set(contentAt)].map((at) => setTimeout(() => open(at), at - FILL_MS)),
  );
  useEffect(() => takeOff(), []);
  useEffect(() => {
    if (!isFilled) return;
    const timers = wait();
    return () => timers.forEach(clearTimeout);
  }, [isFilled]);
}
