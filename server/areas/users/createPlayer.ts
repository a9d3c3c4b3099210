import { starterGoods } from '../../content/accounts/starterGoods.ts';
import type { Store } from '../../store/Store.ts';

export interface NewPlayer {
  username: string;
  /** As `hashPassword` gives it. */
  password: string;
  regionCode: string;
  displayName?: string;
  bio?: string;
  avatar?: number;
}

export function isUsernameTaken(store: Store, username: string): boolean {
  return store.one('SELECT 1 FROM players WHERE username = ?', username) !== undefined;
}

/** Adds a player with the belongings that everyone starts with, and returns the uid. */
export function createPlayer(
  store: Store,
  { username, password, regionCode, ...profile }: NewPlayer,
): number {
  return store.transact(() => {
    const { id: uid } = store.run(
      'INSERT INTO players (username, password, region, display_name, bio, avatar, created_at) VALUES (?, ?, ?, ?, ?, ?, ?)',
      username,
      password,
      regionCode,
      profile.displayName ?? username,
      profile.bio ?? '',
      profile.avatar ?? 1,
      store.now(),
    );
    store.ledger.settle(uid, { give: starterGoods, reason: 'welcome', key: 'welcome' });
    return uid;
  });
}
