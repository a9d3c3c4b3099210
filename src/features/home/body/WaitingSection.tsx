import { useLateCode } from '@/ui';
import type { HomeScreenState } from '../state/useHomeScreenState';

/** Invitations, gifts and presents. Their code comes with the first of them. */
export function WaitingSection({ home }: { home: HomeScreenState }) {
  const { giftdata, removeGift, getRecentGiftItems, redeemData, removeRedeem } = home;
  const { inviteInfoList, removeInvite, getRecentInvites } = home;
  const gifts = giftdata ? giftdata.itemGiftSent.length + giftdata.itemGiftReceived.length : 0;
  const cards = useLateCode(() => import('./waiting'), inviteInfoList.length + gifts + redeemData.length > 0);
  if (!cards) return null;
  return (
    <>
      <cards.InviteDisplay
        inviteInfoList={inviteInfoList}
        removeInvite={removeInvite}
        refreshInviteInfoList={getRecentInvites}
      />
      {giftdata && (
        <cards.GiftDisplay giftdata={giftdata} removeGift={removeGift} refreshGiftData={getRecentGiftItems} />
      )}
      <cards.RedeemDisplay redeemData={redeemData} removeRedeem={removeRedeem} />
    </>
  );
}
