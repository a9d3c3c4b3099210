import { accepted } from '@/api/accepted';
import { KujiAPI } from '@/api/kuji';
import type { KujiEvent } from '@/api/kuji/records';
import { OwnerRanking } from './OwnerRanking';
import { findOwnRow } from './rankOwners';

/** At the foot of an event's hub: who owns most of its prizes. */
export const KujiRankContainer = ({ event }: { event: KujiEvent }) => (
  <OwnerRanking
    findOwnRow={findOwnRow}
    load={async (itemId) => {
      const { kujiItemList, kujiRankList } = await accepted(KujiAPI.getKujiRank({ event, itemId }));
      return { itemId: itemId ?? kujiItemList[0]?.itemId, items: kujiItemList, owners: kujiRankList };
    }}
  />
);
