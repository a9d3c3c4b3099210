import {
  avatarById,
  inventoryById,
  say,
  stickerPackById,
  welcomeTo,
  type Welcome,
} from '../content/index.ts';
import { askFriend, makeFriends } from '../areas/friend/friendship.ts';
import type { Store } from '../store/Store.ts';
import { writeChat } from './writeChat.ts';

/** Somebody new finds friends, requests, messages and a gift from those who live here. */
export function greetPlayer(store: Store, uid: number, regionCode: string): void {
  const { friends, requests, chats, gift } = welcomeTo(regionCode);
  for (const friend of friends) makeFriends(store, uid, friend);
  for (const sender of requests) askFriend(store, sender, uid);
  for (const { from, lines } of chats) writeChat(store, from, uid, lines);
  sendGift(store, uid, regionCode, gift);
}

function sendGift(
  store: Store,
  uid: number,
  regionCode: string,
  { from, item, itemId }: Welcome['gift'],
): void {
  const shelf = { avatar: avatarById, inventory: inventoryById, emoticon: stickerPackById };
  const good = shelf[item](itemId);
  if (!good) return;
  store.run(
    'INSERT INTO gifts (sender, receiver, kind, item, item_name, paid_cube, status, created_at) VALUES (?, ?, ?, ?, ?, ?, 0, ?)',
    from,
    uid,
    item,
    itemId,
    say(good.name, regionCode),
    good.price ?? 0,
    store.now(),
  );
}
