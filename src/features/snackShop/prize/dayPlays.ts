import { accepted } from '@/api/accepted';
import { KujiAPI } from '@/api/kuji';
import { auth } from '@/session';

/** Snack time, snack shop and drawing share the plays of a day. */
export interface DayPlays {
  played: number;
  limit: number;
  /** The next play may begin: it is the free one, or an ad has paid for it. */
  isOpen: boolean;
}

/** An ad that was watched also holds for a later visit, until a play has used it up. */
const paid = { uid: 0, played: 0 };

const isPaid = (played: number) => paid.uid === auth.getState().userInfo.uid && paid.played === played;

export async function askDayPlays(): Promise<DayPlays> {
  const { howManyTimeWatchAd: played, watchAdLimit: limit } = await accepted(KujiAPI.getAttendanceCountV2());
  return { played, limit, isOpen: played === 0 || (played < limit && isPaid(played)) };
}

/** The player has watched an ad. */
export function openNextPlay(plays: DayPlays): DayPlays {
  Object.assign(paid, { uid: auth.getState().userInfo.uid, played: plays.played });
  return { ...plays, isOpen: true };
}

/** The back end has counted a play. The ad would pay once more when tomorrow's plays have come as far. */
export const forgetAd = () => void (paid.played = 0);

/** The same for a lobby that has not asked again yet. */
export const withOneMore = (plays: DayPlays): DayPlays => ({
  ...plays,
  played: plays.played + 1,
  isOpen: false,
});
