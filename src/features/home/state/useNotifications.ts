import { useEffect, useEffectEvent, useState } from 'react';
import { InviteAPI, type InviteInfo } from '@/api/invite';
import { ShopAPI } from '@/api/shop';
import type { GiftData, ItemGift } from '@/api/shop/records';
import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { UsersAPI } from '@/api/users';
import type { UserRedeemInfo } from '@/api/users/records';
import { onInviteNews, setFriendRequestCount, setNewChatCount, setProductSaleList } from '@/session';

/** What waits for the player: gifts, invitations and rewards; the tabs' badges come with the same reply. */
export function useNotifications() {
  const [giftdata, setGiftdata] = useState<GiftData>();
  const [inviteInfoList, setInviteInfoList] = useState<InviteInfo[]>([]);
  const [redeemData, setRedeemData] = useState<UserRedeemInfo[]>([]);

  const load = async <Reply>(request: Promise<Reply>, take: (reply: Reply) => void) => {
    try {
      take(await request);
    } catch (error) {
      showUnknownErrorAlert(error);
    }
  };

  const fetchUserNoti = () =>
    load(
      UsersAPI.getUserNotifications({
        friendLastRequestId: 0,
        friendLimit: 10,
        inviteLastId: 0,
        inviteLimit: 2,
      }),
      (reply) => {
        setGiftdata(reply.giftData);
        setFriendRequestCount(reply.friendRequestInfoList.length);
        setInviteInfoList(reply.inviteInfoList);
        setNewChatCount(reply.newChatCount);
        setProductSaleList(reply.userProductSaleList);
        setRedeemData(reply.redeemRewardReceived);
      },
    );
  const getRecentGiftItems = () => load(ShopAPI.giftData(), (reply) => setGiftdata(reply.giftData));
  const removeGift = (giftId: number) => {
    const stays = ({ id }: ItemGift) => id !== giftId;
    setGiftdata(
      (latest) =>
        latest && {
          itemGiftSent: latest.itemGiftSent.filter(stays),
          itemGiftReceived: latest.itemGiftReceived.filter(stays),
        },
    );
  };
  const removeRedeem = (redeemId: number) =>
    setRedeemData((latest) => latest.filter(({ id }) => id !== redeemId));
  const removeInvite = (inviteId: number) =>
    setInviteInfoList((latest) => latest.filter(({ id }) => id !== inviteId));
  const getRecentInvites = async () => {
    try {
      const reply = await InviteAPI.getInvitedList({ limit: 2, lastId: 0 });
      setInviteInfoList(reply.inviteInfoList ?? []);
    } catch (error) {
      console.log('The invitations could not be loaded:', error);
    }
  };
  const handleInvite = useEffectEvent(() => void getRecentInvites());
  useEffect(() => onInviteNews(() => handleInvite()), []);
  return {
    giftdata,
    inviteInfoList,
    redeemData,
    removeGift,
    removeRedeem,
    removeInvite,
    fetchUserNoti,
    getRecentGiftItems,
    getRecentInvites,
  };
}
