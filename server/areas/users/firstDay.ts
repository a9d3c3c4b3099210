import type { Player } from '../../frame/Player.ts';
import { koreanDay } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';

/** Whether somebody signed up today: they are spared what would ask or sell before they have played. */
export function isFirstDay(store: Store, { uid }: Pick<Player, 'uid'>): boolean {
  const player = store.one<{ createdAt: number }>(
    'SELECT created_at AS createdAt FROM players WHERE uid = ?',
    uid,
  );
  return player !== undefined && koreanDay(player.createdAt) === koreanDay(store.now());
}
