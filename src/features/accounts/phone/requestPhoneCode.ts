import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { VerificationAPI } from '@/api/verification';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { normalizePhoneNumber } from './phoneNumber';

/** Asks for a code by SMS. False when it was refused; an alert then tells the player. */
export async function requestPhoneCode(typedNumber: string): Promise<boolean> {
  const { statusCode, statusMsg } = await VerificationAPI.sendVerificationCode({
    phoneNumber: normalizePhoneNumber(typedNumber),
    // The only value that there is: players who are signed out send it, too.
    location: 'LOGGED_IN',
  });
  if (statusCode < 400) return true;
  const exceeded = i18n.t('VerificationTrialExceeded');
  if (statusMsg === 'Banned Phonenumber') alert(exceeded);
  else if (statusMsg === 'Recreate Account Trial') alert(`${exceeded} ${i18n.t('TryAgainTomorrow')}`);
  else showUnknownErrorAlert();
  return false;
}
