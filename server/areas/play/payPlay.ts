import { sumOf } from '../../content/games/DayGame.ts';
import { dayGames, type DayGameName } from '../../content/games/dayGames.ts';
import type { Store } from '../../store/Store.ts';
import { endPlay, type DayPlay, type EndOfPlay } from '../shared/dayPlays.ts';

/** Ends an own play and pays its bonuses, once. Nothing where `endPlay` has none. */
export function payPlay<Bonuses extends Readonly<Record<string, number>>>(
  store: Store,
  uid: number,
  game: DayGameName,
  end: EndOfPlay,
  bonusesOf: (play: DayPlay & { points: number }) => Bonuses,
): { points: number; bonuses: Bonuses } | undefined {
  const play = endPlay(store, uid, game, end, dayGames[game].bounds);
  if (!play) return;
  const bonuses = bonusesOf(play);
  store.ledger.settle(uid, { give: { pop: sumOf(bonuses) }, reason: game });
  return { points: play.points, bonuses };
}
