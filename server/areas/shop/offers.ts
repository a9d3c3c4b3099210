import type { ItemType } from '../../../src/api/shop/records.ts';
import { avatarById } from '../../content/avatars.ts';
import { inventoryById } from '../../content/inventories.ts';
import { avatarPicture, inventoryPicture, stickerPackPicture } from '../../content/pictures.ts';
import { stickerPackById } from '../../content/stickerPacks.ts';
import type { Words } from '../../content/Words.ts';
import type { Goods, GoodsKind } from '../../store/Goods.ts';
import type { Store } from '../../store/Store.ts';

interface Shelf {
  kind: GoodsKind;
  find: (id: number) => { name: Words; price?: number } | undefined;
  goods: (id: number) => Goods;
  picture: (id: number) => string;
}

/** What cubes buy, for oneself or for a friend. */
const SHELVES: Readonly<Record<ItemType, Shelf>> = {
  avatar: { kind: 'avatar', find: avatarById, goods: (id) => ({ avatars: [id] }), picture: avatarPicture },
  inventory: {
    kind: 'inventory',
    find: inventoryById,
    goods: (id) => ({ inventories: [id] }),
    picture: inventoryPicture,
  },
  emoticon: {
    kind: 'emoticonPack',
    find: stickerPackById,
    goods: (id) => ({ emoticonPacks: [id] }),
    picture: stickerPackPicture,
  },
};

export interface Offer {
  name: Words;
  /** In cubes; 0 for what everybody has. */
  price: number;
  goods: Goods;
}

/** Nothing for what the shop has never sold. */
export function findOffer(item: ItemType, id: number): Offer | undefined {
  const { find, goods } = SHELVES[item];
  const found = find(id);
  return found?.price === undefined ? undefined : { name: found.name, price: found.price, goods: goods(id) };
}

export function owns(store: Store, uid: number, item: ItemType, id: number): boolean {
  return findOffer(item, id)?.price === 0 || store.ledger.amount(uid, SHELVES[item].kind, id) > 0;
}

/** The ids of everything of a kind that the player has. */
export function ownedIds(store: Store, uid: number, item: ItemType): number[] {
  return store.ledger.all(uid, SHELVES[item].kind).flatMap(({ ref, amount }) => (amount > 0 ? ref : []));
}

export const pictureOf = (item: ItemType, id: number): string => SHELVES[item].picture(id);
