import { FriendRequestStatus } from '../../src/api/friend/records.ts';
import { isBlockedBetween, makeFriends } from '../areas/friend/friendship.ts';
import { notifyFriend } from '../areas/friend/notifyFriend.ts';
import { residents } from '../content/players.ts';
import type { Store } from '../store/Store.ts';

/** Nobody answers before they have seen who asks. */
const MOMENT = 2500;
const uids = JSON.stringify(residents.map(({ uid }) => uid));

/** Those who live here like new friends. Asked while the back end was down, they answer at its next start. */
export function acceptRequests(store: Store): void {
  const waiting = store.all<{ sender: number; receiver: number }>(
    `SELECT sender, receiver FROM friend_requests
     WHERE receiver IN (SELECT value FROM json_each(?)) AND status = ? AND updated_at <= ?`,
    uids,
    FriendRequestStatus.AWAIT,
    store.now() - MOMENT,
  );
  for (const { sender, receiver } of waiting) {
    if (isBlockedBetween(store, sender, receiver)) continue;
    try {
      store.transact(() => {
        makeFriends(store, sender, receiver);
        notifyFriend(store, receiver, sender, 'accepted');
      });
    } catch (error) {
      console.error('a resident did not accept, and tries again', error);
    }
  }
}
