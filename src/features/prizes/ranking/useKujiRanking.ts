import { accepted } from '@/api/accepted';
import { KujiAPI } from '@/api/kuji';
import type { KujiEvent } from '@/api/kuji/records';
import { findOwnRow } from './rankOwners';
import { useOwnerRanking } from './useOwnerRanking';

/** Who owns most of an event's prizes. `above`: the height of the page above the ranking, without the strip of latest winners. */
export const useKujiRanking = (event: KujiEvent, above: number) =>
  useOwnerRanking({
    cacheKey: `owners ${event}`,
    above,
    findOwnRow,
    load: async (itemId) => {
      const { kujiItemList, kujiRankList } = await accepted(KujiAPI.getKujiRank({ event, itemId }));
      return { itemId: itemId ?? kujiItemList[0]?.itemId, items: kujiItemList, owners: kujiRankList };
    },
  });
