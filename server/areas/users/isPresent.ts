import type { Store } from '../../store/Store.ts';

/** False for players who left, also while their deletion can still be taken back. */
export function isPresent(store: Store, uid: number): boolean {
  return store.one('SELECT 1 FROM players WHERE uid = ? AND left_at IS NULL', uid) !== undefined;
}
