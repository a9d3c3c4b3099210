import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { keepTrying } from '@/platform/keepTrying';
import { LostConnection } from './lostConnection';

/**
 * Asks for something that counts once however often it is asked for, until there is an answer. Whoever hears that it
 * failed would believe it. `onLost` is called once, when the line stays down: the player must know what is going on.
 */
export async function askUntilAnswered<Reply>(
  ask: (wasAnswerLost: boolean) => Promise<Reply>,
  onLost: () => void = tellThatItFollows,
): Promise<Reply> {
  try {
    return await ask(false);
  } catch (error) {
    if (!(error instanceof LostConnection)) throw error;
  }
  onLost();
  return new Promise((resolve, reject) => {
    keepTrying(() =>
      ask(true).then(resolve, (reason: unknown) => {
        if (reason instanceof LostConnection) throw reason;
        reject(reason);
      }),
    );
  });
}

export const tellThatItFollows = () => alert(i18n.t('AnswerFollows'), i18n.t('AnswerFollowsMessage'));

const tellThatPurchaseFollows = () => alert(i18n.t('PurchaseFollows'), i18n.t('PurchaseFollowsMessage'));

/** The same for a step of a purchase. It ends when the line is lost, too, so that the player can go on. */
export function untilAnswered(
  step: (wasAnswerLost: boolean) => Promise<void>,
  onFailure: (error: unknown) => void,
  onLost: () => void = tellThatPurchaseFollows,
): Promise<void> {
  return new Promise((resolve) => {
    const handleLost = () => {
      onLost();
      resolve();
    };
    void askUntilAnswered(step, handleLost).catch(onFailure).then(resolve);
  });
}
