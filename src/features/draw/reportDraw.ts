import { NpcAPI, QUEST_TYPE } from '@/api/npc';
import { refreshBelongings, trackEvent } from '@/session';
import type { DrawnItem } from './drawnItems';

const ignore = () => {};

/** Everybody who wants to know of a draw. */
export function reportDraw(items: readonly DrawnItem[]) {
  refreshBelongings();
  NpcAPI.saveQuestProgress({ questTriggerType: QUEST_TYPE.DRAW, targetProgress: items.length }).catch(ignore);
  // The statistics count every fidget at the ordinary price, also those of a collection.
  trackEvent('Spend_Pop', 'Original_Draw', undefined, items.length * 100);
  trackEvent('Get_Fidget', 'Original_Draw', undefined, items.length, {
    itemIds: items.map(({ id }) => id),
    rarityInfoIds: items.map(({ rarityInfoId }) => rarityInfoId),
  });
}
