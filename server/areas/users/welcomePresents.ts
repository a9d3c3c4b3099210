import { welcomePresents } from '../../content/accounts/starterGoods.ts';
import { koreanDay } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';
import { leaveHomePresent } from '../shop/redeems.ts';
import { isFirstDay } from './firstDay.ts';

export function promiseWelcomePresents(store: Store, uid: number): void {
  const sql = 'INSERT INTO welcome_presents (uid, left_over, day) VALUES (?, ?, ?)';
  store.run(sql, uid, welcomePresents.count, koreanDay(store.now()));
}

/** Leaves the next welcome present on the home tab, one a day; a player who stays away for days misses none. */
export function bringWelcomePresent(store: Store, uid: number): void {
  if (isFirstDay(store, { uid })) return;
  const today = koreanDay(store.now());
  const present = store.one<{ leftOver: number }>(
    `UPDATE welcome_presents SET left_over = left_over - 1, day = ?
     WHERE uid = ? AND left_over > 0 AND day <> ? RETURNING left_over AS leftOver`,
    today,
    uid,
    today,
  );
  // While presents are left over, the title of this one promises more for tomorrow.
  if (present) leaveHomePresent(store, uid, 'pop', welcomePresents.pop, present.leftOver);
}
