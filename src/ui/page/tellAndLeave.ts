import { Refusal } from '@/api/throwIfRefused';
import { PARTY_OVER } from '@/api/records';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { showUnexpectedErrorAlert } from './showUnexpectedErrorAlert';

/**
 * Tells the player that a machine has given no prize, and then leaves. `refusedText` is shown if the back end has refused,
 * mostly because the price has been spent on another device.
 */
export function tellAndLeave(error: unknown, refusedText: string, leave: () => void) {
  console.log('The machine gave nothing:', error);
  if (!(error instanceof Refusal)) return showUnexpectedErrorAlert(leave, error);
  const text = error.statusCode === PARTY_OVER ? i18n.t('PartyOver') : refusedText;
  alert(text, undefined, [{ text: i18n.t('Confirm'), onPress: leave }]);
}
