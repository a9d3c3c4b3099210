import { accepted } from '@/api/accepted';
import { KujiAPI } from '@/api/kuji';
import type { KujiEvent } from '@/api/kuji/records';
import { OwnerRanking } from './OwnerRanking';
import { findOwnRow } from './rankOwners';

interface KujiRankContainerProps {
  event: KujiEvent;
  rowsInSight?: number;
}

/** At the foot of an event's hub: who owns most of its prizes. */
export const KujiRankContainer = ({ event, rowsInSight }: KujiRankContainerProps) => (
  <OwnerRanking
    rowsInSight={rowsInSight}
    findOwnRow={findOwnRow}
    load={async (itemId) => {
      const { kujiItemList, kujiRankList } = await accepted(KujiAPI.getKujiRank({ event, itemId }));
      return { itemId: itemId ?? kujiItemList[0]?.itemId, items: kujiItemList, owners: kujiRankList };
    }}
  />
);
