import type { CategorizeRankUser } from '../../../src/api/categorizeGame/records.ts';
import { residentsOf, type Resident } from '../../content/index.ts';
import type { Player } from '../../frame/Player.ts';
import { DAY, fromKoreanTime } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';
import { bestOfDay } from '../shared/dayPlays.ts';
import { basicUserInfos } from '../users/describePlayers.ts';

const SHOWN = 100;
/** A resident's points for the least and the greatest skill, before luck changes them. */
const [LEAST, MOST] = [900, 24_000];

/** A factor for each decision: with it `chance` returns numbers that look random but are spread evenly. */
const SPREAD = { time: 0.618034, rest: 0.754878, luck: 0.56984, skill: 0.819173 } as const;
const chance = (what: keyof typeof SPREAD, uid: number, day = 0) =>
  (uid * SPREAD[what] + day * Math.SQRT2) % 1;

/**
 * A resident's points of a day; 0 before they have played, and on days when they do not play. A few are good at it; most
 * can be beaten, so that a new player passes somebody with every play. Half of them play right after midnight, so that the
 * list is never empty.
 */
function pointsOf({ uid }: Resident, dayBegan: number, now: number) {
  const day = Math.floor(dayBegan / DAY);
  const playsAt = dayBegan + Math.max(0, chance('time', uid, day) * 2 - 1) * DAY;
  if (playsAt > now || chance('rest', uid, day) < 0.35) return 0;
  const luck = 0.75 + chance('luck', uid, day) / 2;
  const points = (LEAST + (MOST - LEAST) * chance('skill', uid) ** 2.5) * luck;
  return Math.round(points / 10) * 10;
}

/** The best players of a day in the viewer's edition, the one with the most points first. */
export function sortingRanking(
  store: Store,
  { uid: viewer, regionCode }: Player,
  day: string,
): CategorizeRankUser[] {
  const residents = residentsOf(regionCode)
    .map((resident) => ({ uid: resident.uid, points: pointsOf(resident, fromKoreanTime(day), store.now()) }))
    .filter(({ points }) => points > 0);
  const ranked = [...bestOfDay(store, 'sorting', day, { regionCode, count: SHOWN }), ...residents]
    .sort((one, other) => other.points - one.points)
    .slice(0, SHOWN);
  const points = new Map(ranked.map((entry) => [entry.uid, entry.points]));
  return basicUserInfos(store, viewer, [...points.keys()]).map((user) => ({
    ...user,
    totalPoints: points.get(user.uid) ?? 0,
  }));
}
