import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { LostForGood } from './lostConnection';
import { SessionEnded } from './SessionEnded';

/**
 * Tells the player that a request failed. Use it in place of `alert`: it shows nothing for requests of a player who has been
 * signed out meanwhile, and does not call a request failed that may have been carried out.
 */
export function tellFailure(
  error: unknown,
  title: string,
  message?: string,
  buttons?: Parameters<typeof alert>[2],
): void {
  if (error instanceof SessionEnded) return;
  if (error instanceof LostForGood) alert(i18n.t('AnswerFollows'), i18n.t('AnswerLostMessage'), buttons);
  else alert(title, message, buttons);
}
