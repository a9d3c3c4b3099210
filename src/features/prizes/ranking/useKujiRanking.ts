import { throwIfRefused } from '@/api/throwIfRefused';
import { KujiAPI } from '@/api/kuji';
import type { KujiEvent } from '@/api/kuji/records';
import { findOwnRow } from './rankOwners';
import { useOwnerRanking } from './useOwnerRanking';

/** Who owns most of an event's prizes. `heightAbove`: the height of all above the ranking except the strip of winners. */
export const useKujiRanking = (event: KujiEvent, heightAbove: number) =>
  useOwnerRanking({
    cacheKey: `owners ${event}`,
    heightAbove,
    findOwnRow,
    load: async (itemId) => {
      const { kujiItemList, kujiRankList } = await throwIfRefused(KujiAPI.getKujiRank({ event, itemId }));
      return { itemId: itemId ?? kujiItemList[0]?.itemId, items: kujiItemList, owners: kujiRankList };
    },
  });
