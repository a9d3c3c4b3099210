import type { ReplyStatus } from '@/api/records';
import { returnTo } from '@/session';
import { askForPay } from '@/ui/game';

/** The POP that a play has brought. Nothing when the player has been led back to the lobby. */
export async function claimPop(ask: (requestKey: string) => Promise<{ coinAmount: number } & ReplyStatus>) {
  const reply = await askForPay(ask, () => returnTo('StairGameHome'));
  return reply?.coinAmount;
}
