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
  senderName: string | null;
  receiverName: string | null;
  receiverUid: number;
  itemId: number;
  createdAt: number;
  answeredAt: number | null;
}

/** Gifts that wait for the player's answer, and own gifts that were answered and not yet put away. */
export function giftDataOf(store: Store, uid: number): GiftData {
  return {
    itemGiftReceived: readGifts(store, 'g.receiver = ? AND g.status = 0', uid),
    itemGiftSent: readGifts(store, 'g.sender = ? AND g.status <> 0 AND NOT g.is_closed', uid),
  };
}

function readGifts(store: Store, condition: string, uid: number): ItemGift[] {
  return store
    .all<GiftRow>(
      `SELECT g.id, g.sender AS senderUid, g.receiver AS receiverUid, s.username AS senderName, r.username AS receiverName,
         g.kind AS item, g.item AS itemId, g.item_name AS itemName, g.paid_cube AS paidCube, g.status AS giftStatus,
         g.created_at AS createdAt, g.answered_at AS answeredAt
       FROM gifts g JOIN players s ON s.uid = g.sender JOIN players r ON r.uid = g.receiver WHERE ${condition} ORDER BY g.id`,
      uid,
    )
    .map(({ senderName, receiverName, receiverUid, itemId, createdAt, answeredAt, ...gift }) => ({
      ...gift,
      sender: { username: senderName ?? '' },
      receiver: { username: receiverName ?? '' },
      createdAt: koreanTime(createdAt),
      receiverRespondAt: answeredAt === null ? null : koreanTime(answeredAt),
      isAlreadyPossessed:
        gift.giftStatus === GiftStatus.AWAITING &&
        store.ledger.amount(receiverUid, KINDS[gift.item], itemId) > 0,
    }));
}
