import type { KujiRank } from '@/api/kuji/records';
import { rankByPoints } from '@/ui/game/rankByPoints';

export interface RankedOwner extends Omit<KujiRank, 'uid'> {
  /** Equal counts share it. */
  rank: number;
}

/** The player's own line above the list. */
export interface OwnRow {
  rank: number | string;
  count: number;
}

/** Down to this row players find themselves without a line of their own. */
const IN_SIGHT = 4;

/** The list comes with the most first. */
export const rankOwners = (owners: readonly Omit<KujiRank, 'uid'>[]): RankedOwner[] =>
  rankByPoints(owners, ({ count }) => count).map(({ entry, rank }) => ({ ...entry, rank }));

/** For whoever doesn't stand among the first rows. `count` is what they own themselves. */
export function findOwnRow(owners: readonly RankedOwner[], uid: number, count: number): OwnRow | undefined {
  const place = owners.findIndex(({ user }) => user.uid === uid);
  if (place >= 0 && place < IN_SIGHT) return undefined;
  return { rank: owners[place]?.rank ?? '100+', count };
}
