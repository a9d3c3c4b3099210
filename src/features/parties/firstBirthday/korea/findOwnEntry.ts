import type { OwnRow, RankedOwner } from '@/features/prizes/ranking';

const PODIUM = 3;
const FULL_LIST = '100+';

/** The player's own line: for whoever stands below the podium, listed or not. A short list names everybody who counts. */
export function findOwnEntry(owners: readonly RankedOwner[], uid: number, count: number): OwnRow | undefined {
  const listed = owners.find(({ user }) => user.uid === uid);
  if (listed) return listed.rank > PODIUM ? { rank: listed.rank, count: listed.count } : undefined;
  const last = owners.at(-1);
  // As many as the last one who found room in the list.
  if (last && count >= last.count) return last.rank > PODIUM ? { rank: last.rank, count } : undefined;
  const rank = `${owners.length}+`;
  return rank === FULL_LIST ? { rank, count } : undefined;
}
