import { expect, it } from 'vitest';
import type { BasicUserInfo } from '@/api/records';
import { findOwnRow, rankOwners } from './rankOwners';

const rank = (...counts: number[]) =>
  rankOwners(counts.map((count, at) => ({ count, user: { uid: at + 1 } as BasicUserInfo })));

it.each([
  ['shows no extra row for a player among the first four', 4, undefined],
  ['shows the shared rank of a player further down', 6, { rank: 4, count: 3 }],
  ['shows the rank 100+ for a player who is not listed', 99, { rank: '100+', count: 3 }],
])('%s', (_, uid, row) => {
  const owners = rank(10, 10, 7, 5, 5, 5, 2);
  expect(owners.map((owner) => owner.rank)).toEqual([1, 1, 3, 4, 4, 4, 7]);
  // 3 is how many the player owns now: the list may be older.
  expect(findOwnRow(owners, uid, 3)).toEqual(row);
});
