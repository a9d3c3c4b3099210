import { throwIfRefused } from '@/api/throwIfRefused';
import { createRepeatableRequest } from '@/api/createRepeatableRequest';
import { KujiAPI } from '@/api/kuji';
import type { AquariumDrawResult } from '@/api/kuji/records';

/**
 * Makes a function that pays jewels, for which the aquarium's turtle summons a fidget as a prize. After a lost answer the next
 * try gets the same fidget, and takes no more jewels.
 */
export function createSummonRequest() {
  const draw = createRepeatableRequest((_: void, requestKey) =>
    throwIfRefused(KujiAPI.postDrawItem(undefined, requestKey)),
  );
  return async (): Promise<AquariumDrawResult> => {
    const { drawItemResult } = await draw();
    // An answer without a prize counts as a failure: the player would see nothing appear.
    if (!(drawItemResult as AquariumDrawResult | undefined)) throw new Error('The turtle called nobody');
    return drawItemResult;
  };
}
