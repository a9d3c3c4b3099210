import type { Store } from '../../store/Store.ts';

/** Whether the player has an account. False from the moment they delete it, though they can take that back for a week. */
export function hasAccount(store: Store, uid: number): boolean {
  return store.one('SELECT 1 FROM players WHERE uid = ? AND left_at IS NULL', uid) !== undefined;
}
