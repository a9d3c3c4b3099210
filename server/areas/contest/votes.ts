import type { ContestVoteInfo } from '../../../src/api/contest/records.ts';
import { TICKETS_FOR_ALL_VOTES, VOTES_A_DAY } from '../../content/index.ts';
import { koreanDay } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';
import { giveLotteryTickets } from '../lottery/tickets.ts';

const votedToday = (store: Store, uid: number): number[] =>
  store
    .all<{ entry: number }>(
      'SELECT entry FROM contest_votes WHERE uid = ? AND day = ?',
      uid,
      koreanDay(store.now()),
    )
    .map(({ entry }) => entry);

export function votesOf(store: Store, uid: number): ContestVoteInfo {
  const rows = store.all<{ entry: number }>('SELECT entry FROM contest_votes WHERE uid = ?', uid);
  return {
    contestItemIds: rows.map(({ entry }) => entry),
    availableCount: Math.max(0, VOTES_A_DAY - votedToday(store, uid).length),
    todayMaxVotes: VOTES_A_DAY,
  };
}

/** Counts one of today's votes; for the last one the player gets lottery tickets. */
export function vote(store: Store, uid: number, entry: number): 'counted' | 'again' | 'used up' {
  const today = votedToday(store, uid);
  if (today.includes(entry)) return 'again';
  if (today.length >= VOTES_A_DAY) return 'used up';
  const day = koreanDay(store.now());
  store.run('INSERT INTO contest_votes (entry, uid, day) VALUES (?, ?, ?)', entry, uid, day);
  if (today.length + 1 === VOTES_A_DAY) {
    giveLotteryTickets(store, uid, { amount: TICKETS_FOR_ALL_VOTES, key: `votes:${day}` });
  }
  return 'counted';
}
