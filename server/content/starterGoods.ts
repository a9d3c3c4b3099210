import type { Goods } from '../store/Goods.ts';
import { avatars } from './avatars.ts';
import { inventories } from './inventories.ts';
import { newcomersOwn } from './series/bathDay.ts';
import { stickerPacks } from './stickerPacks.ts';

const free = (things: readonly { id: number; price?: number }[]) =>
  things.filter(({ price }) => price === 0).map(({ id }) => id);

/**
 * What every new player finds: POP for the first draws, something to trade and to send on a trip,
 * and everything that the shop gives away.
 */
export const starterGoods: Goods = {
  pop: 3000,
  cube: 20,
  items: [
    { itemId: 1, amount: 2 },
    { itemId: 54, amount: 2 },
    { itemId: 173 },
    { itemId: 256 },
    { itemId: newcomersOwn },
  ],
  avatars: free(avatars),
  emoticonPacks: [...free(stickerPacks), 1],
  inventories: free(inventories),
};
