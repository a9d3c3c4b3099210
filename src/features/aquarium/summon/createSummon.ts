import { accepted, Refusal } from '@/api/accepted';
import { createRequestKey } from '@/api/BaseAPI';
import { KujiAPI } from '@/api/kuji';
import type { AquariumDrawResult } from '@/api/kuji/records';

/**
 * The summons of one screen. One whose answer was lost may have taken its jewels: asked for again it is still the same,
 * and whoever came is shown without a second payment.
 */
export function createSummon() {
  let key: string | undefined;
  return async (): Promise<AquariumDrawResult> => {
    key ??= createRequestKey();
    try {
      const { drawItemResult } = await accepted(KujiAPI.postDrawItem(undefined, key));
      key = undefined;
      // A back end that answers without a prize would leave the player before an empty stage.
      if (!(drawItemResult as AquariumDrawResult | undefined)) throw new Error('The turtle called nobody');
      return drawItemResult;
    } catch (error) {
      if (error instanceof Refusal) key = undefined;
      throw error;
    }
  };
}
