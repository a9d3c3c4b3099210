import { AdventCalendarDayTimeInfo } from '../../../src/api/adventCalendars/records.ts';
import { adventBegins, adventDoors, MISSED_DOORS_A_DAY } from '../../content/parties/adventCalendar.ts';
import type { Player } from '../../frame/Player.ts';
import type { GoodsLine } from '../../store/Goods.ts';
import type { Store } from '../../store/Store.ts';
import { takenRewards } from '../shared/dayRewards.ts';
import { doorOfToday } from './season.ts';

export interface Door {
  day: number;
  timeInfo: AdventCalendarDayTimeInfo;
  /** What the player has found behind it. */
  taken?: GoodsLine;
}

const LAST = adventDoors.length;

export const adventSeason = (regionCode: string) => ({ name: 'advent', begins: adventBegins(regionCode) });

/** How the doors stand for a player now, and whether one more that was missed may be opened today. */
export function doorsOf(store: Store, player: Player): { doors: Door[]; isMissedOneOpen: boolean } {
  const today = doorOfToday(store, player);
  const taken = takenRewards(store, player.uid, adventSeason(player.regionCode));
  const areOthersTaken = taken.filter(({ day }) => day !== LAST).length === LAST - 1;
  const timeOf = (day: number) => {
    // It waits for all the others, and for whoever comes late.
    if (day === LAST) return today >= LAST && areOthersTaken ? 'Present' : 'Future';
    if (day === today) return 'Present';
    return day < today ? 'Past' : 'Future';
  };
  const missed = taken.filter(({ day, isToday }) => isToday && day < today && day !== LAST);
  return {
    doors: adventDoors.map((_, at) => ({
      day: at + 1,
      timeInfo: AdventCalendarDayTimeInfo[timeOf(at + 1)],
      taken: taken.find(({ day }) => day === at + 1),
    })),
    isMissedOneOpen: today > 0 && missed.length < MISSED_DOORS_A_DAY,
  };
}
