import { itemById } from '../content/items.ts';
import type { LiveFacts } from '../live/index.ts';
import type { Store } from '../store/Store.ts';
import { chatRoomUids } from './chat/chatRooms.ts';
import { mayChat } from './friend/friendship.ts';

/** What the areas tell the live documents' access rules. */
export function liveFacts(store: Store): LiveFacts {
  return {
    chatRoomUids: (id) => chatRoomUids(store, id),
    mayChat: (uid, otherUid) => mayChat(store, uid, otherUid),
    item: (itemId) => itemById(itemId, 'US', store.now()),
  };
}
