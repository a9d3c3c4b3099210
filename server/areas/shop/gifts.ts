import {
  GiftStatus,
  type GiftData,
  type ItemGift,
  type ItemType,
  type ShopEndpoints,
} from '../../../src/api/shop/records.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { koreanTime } from '../../store/Clock.ts';
import type { GoodsKind } from '../../store/Goods.ts';
import type { Store } from '../../store/Store.ts';
import { basicUserInfos } from '../users/describePlayers.ts';

const endpoint = endpointsOf<ShopEndpoints>();

export const gifts = [
  endpoint('GET /shop/giftData', {
    run: ({ store, player }) => ({ giftData: giftDataOf(store, player.uid) }),
  }),
];

const KINDS: Record<ItemType, GoodsKind> = {
  avatar: 'avatar',
  emoticon: 'emoticonPack',
  inventory: 'inventory',
};

interface GiftRow extends Omit<
  ItemGift,
  'sender' | 'receiver' | 'createdAt' | 'receiverRespondAt' | 'isAlreadyPossessed'
> {
  receiverUid: number;
  itemId: number;
  createdAt: number;
  answeredAt: number | null;
}

/** Gifts that wait for the player's answer, and own gifts that were answered and not yet put away. */
export function giftDataOf(store: Store, uid: number): GiftData {
  return {
    itemGiftReceived: readGifts(store, uid, 'receiver = ? AND status = 0'),
    itemGiftSent: readGifts(store, uid, 'sender = ? AND status <> 0 AND NOT is_closed'),
  };
}

function readGifts(store: Store, uid: number, condition: string): ItemGift[] {
  const rows = store.all<GiftRow>(
    `SELECT id, sender AS senderUid, receiver AS receiverUid, kind AS item, item AS itemId, item_name AS itemName,
       paid_cube AS paidCube, status AS giftStatus, created_at AS createdAt, answered_at AS answeredAt
     FROM gifts WHERE ${condition} ORDER BY id`,
    uid,
  );
  const uids = new Set(rows.flatMap(({ senderUid, receiverUid }) => [senderUid, receiverUid]));
  const players = new Map(basicUserInfos(store, uid, [...uids]).map((player) => [player.uid, player]));
  return rows.flatMap(({ receiverUid, itemId, createdAt, answeredAt, ...gift }) => {
    const [sender, receiver] = [players.get(gift.senderUid), players.get(receiverUid)];
    if (!sender || !receiver) return [];
    return {
      ...gift,
      sender,
      receiver,
      createdAt: koreanTime(createdAt),
      receiverRespondAt: answeredAt === null ? null : koreanTime(answeredAt),
      isAlreadyPossessed:
        gift.giftStatus === GiftStatus.AWAITING &&
        store.ledger.amount(receiverUid, KINDS[gift.item], itemId) > 0,
    };
  });
}
