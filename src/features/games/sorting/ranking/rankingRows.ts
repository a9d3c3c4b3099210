import type { CategorizeGameRankInfo, CategorizeRankUser } from '@/api/categorizeGame';
import { addRanks } from '@/ui/game';

interface Ranking {
  rows: readonly { entry: CategorizeRankUser; rank: number }[];
  /** The player's best play of the day; nothing without one. */
  own?: { rank: number | string; totalPoints: number };
}

/** The list with its ranks, and the player's own rank: "30+" for a player who is not among the 30 on the list. */
export function rankingRows({ rankUsers, myPlayRecords }: CategorizeGameRankInfo, uid: number): Ranking {
  const rows = addRanks(rankUsers, ({ totalPoints }) => totalPoints);
  if (myPlayRecords.length === 0) return { rows };
  const totalPoints = Math.max(...myPlayRecords.map((play) => play.totalPoints));
  const place = rows.find(({ entry }) => entry.uid === uid)?.rank;
  return { rows, own: { rank: place ?? `${rows.length}+`, totalPoints } };
}
