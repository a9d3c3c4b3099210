import { accepted } from '@/api/accepted';
import type { ReplyStatus } from '@/api/records';
import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { askUntilAnswered, tellThatItFollows } from '@/api/untilAnswered';
import { getUserInfo, returnTo } from '@/session';

const leave = () => returnTo('StairGameHome');

/**
 * Asks for what a play has brought, and answers what the back end has paid. Nothing when the player has been led back to
 * the lobby: there is nothing to have, or the line is down and it follows.
 */
export async function claimPop(
  ask: (requestKey: string) => Promise<{ coinAmount: number } & ReplyStatus>,
): Promise<number | undefined> {
  let hasLeft = false;
  const goAhead = () => {
    hasLeft = true;
    tellThatItFollows();
    leave();
  };
  try {
    const { coinAmount } = await accepted(askUntilAnswered(ask, goAhead));
    if (!hasLeft) return coinAmount;
    await getUserInfo();
  } catch (error) {
    showUnknownErrorAlert(error);
    if (!hasLeft) leave();
  }
}
