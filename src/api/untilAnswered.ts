import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { keepTrying } from '@/platform/keepTrying';
import { LostConnection } from './lostConnection';

/**
 * Takes a step of a purchase that counts once however often it is taken. Whoever hears that it failed would pay again:
 * so while its answer is missing, the player reads that the purchase follows, and it is asked for until it comes.
 */
export async function untilAnswered(
  step: (wasAnswerLost: boolean) => Promise<void>,
  onFailure: (error: unknown) => void,
) {
  try {
    await step(false);
  } catch (error) {
    if (!(error instanceof LostConnection)) return onFailure(error);
    alert(i18n.t('PurchaseFollows'), i18n.t('PurchaseFollowsMessage'));
    keepTrying(() =>
      step(true).catch((reason: unknown) => {
        if (reason instanceof LostConnection) throw reason;
        onFailure(reason);
      }),
    );
  }
}
