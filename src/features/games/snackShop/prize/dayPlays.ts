import { throwIfRefused } from '@/api/throwIfRefused';
import { KujiAPI } from '@/api/kuji';
import { storage } from '@/platform/storage';
import { auth } from '@/session';

/** The player's plays today, counted together for three games: snack time, the snack shop and the drawing game. */
export interface DayPlays {
  played: number;
  limit: number;
  /** The next play may begin: it is the free one, or the player has watched an ad for it. */
  isOpen: boolean;
}

/**
 * Where the device remembers that the player has watched an ad and not had their play yet. An ad leads out of the app, and
 * the phone may end the app meanwhile.
 */
const WATCHED_AD = 'paid_day_play';
const stampOf = (played: number) => `${auth.getState().userInfo.uid}:${played}`;
const report = (error: unknown) => console.log('The ad will not outlast the app:', error);

export async function askDayPlays(): Promise<DayPlays> {
  const { howManyTimeWatchAd: played, watchAdLimit: limit } = await throwIfRefused(
    KujiAPI.getAttendanceCountV2(),
  );
  const hasWatchedAd = (await storage.getItem(WATCHED_AD)) === stampOf(played);
  return { played, limit, isOpen: played === 0 || (played < limit && hasWatchedAd) };
}

/** To be called when the player has watched an ad: the next play may begin. */
export function openNextPlay(plays: DayPlays): DayPlays {
  storage.setItem(WATCHED_AD, stampOf(plays.played)).catch(report);
  return { ...plays, isOpen: true };
}

/** To be called when the back end has counted a play: otherwise the same ad would open a play tomorrow, too. */
export const spendWatchedAd = () => void storage.removeItem(WATCHED_AD).catch(report);

/** Adds a finished play to the lobby's old data, until the back end's new count has loaded. */
export const withFinishedPlay = (plays: DayPlays): DayPlays => ({
  ...plays,
  played: plays.played + 1,
  isOpen: false,
});
