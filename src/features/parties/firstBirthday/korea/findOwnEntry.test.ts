import { expect, it } from 'vitest';
import type { RankedOwner } from '@/features/prizes/ranking';
import { findOwnEntry } from './findOwnEntry';

/** Players 1, 2, 3 …; the last six of a hundred share rank 95. */
const listOf = (length: number) =>
  Array.from({ length }, (_, at) => ({
    user: { uid: at + 1 },
    rank: Math.min(at + 1, 95),
    count: 200 - Math.min(at, 94),
  })) as RankedOwner[];

it.each([
  ['on the podium', 3, 198, 100, undefined],
  ['listed below it', 4, 197, 100, { rank: 4, count: 197 }],
  ['not listed with as many as the last', 999, 106, 100, { rank: 95, count: 106 }],
  ['not listed with fewer', 999, 0, 100, { rank: '100+', count: 0 }],
  ['not listed while there is room', 999, 0, 37, undefined],
])('shows whoever is %s', (_, uid, count, length, entry) => {
  expect(findOwnEntry(listOf(length), uid, count)).toEqual(entry);
});
