import { koreanDay } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';

/** `continuity` counts the days in a row before today. */
export function saveCheckIn(store: Store, uid: number, continuity = 0): void {
  const sql = 'INSERT OR REPLACE INTO attendance (uid, continuity, day) VALUES (?, ?, ?)';
  store.run(sql, uid, continuity, koreanDay(store.now()));
}
