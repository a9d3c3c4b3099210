import { accepted, Refusal } from '@/api/accepted';
import { KujiAPI } from '@/api/kuji';
import type { MachinePrize, PairDrawResult } from '@/api/kuji/records';
import { askUntilAnswered } from '@/api/untilAnswered';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { recountItems } from '@/session';
import { showUnexpectedErrorAlert } from '@/ui/page';
import { ReelPlay } from '@/ui/reels';
import { reportReward } from './reportReward';

export type Ride = PairDrawResult<MachinePrize>;

/** After so many seconds the train pulls its levers by itself. */
const SECONDS = 9;

/** One ride after another. `leave` closes the screen when a ride cannot go on. */
export const createRide = (leave: () => void) =>
  new ReelPlay<Ride>({
    seconds: SECONDS,
    onFailure(error) {
      console.log('The train brought nothing:', error);
      if (!(error instanceof Refusal)) return showUnexpectedErrorAlert(leave);
      // Most likely another device has ridden with it.
      alert(i18n.t('RideTookNothing'), undefined, [{ text: i18n.t('Confirm'), onPress: leave }]);
    },
  });

/** Pays with a ticket, once, and asks on when the line is cut: `onLost` tells of it. */
export async function buyRide(onLost: () => void): Promise<Ride> {
  const ask = (key: string) => KujiAPI.postDrawItemV2({ event: 'fourthAnniversary' }, key);
  const { drawItemV2Result: ride } = await accepted(askUntilAnswered(ask, onLost));
  if (!ride) throw new Error('No prize came with the answer');
  void recountItems();
  reportReward(ride.drawResult);
  return ride;
}
