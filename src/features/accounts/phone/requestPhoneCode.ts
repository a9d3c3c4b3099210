import { VerificationAPI } from '@/api/verification';
import { tellCodeRefusal } from '../shared';
import { normalizePhoneNumber } from './phoneNumber';

/** Asks for a code by SMS. False when it was refused; an alert then tells the player. */
export async function requestPhoneCode(typedNumber: string): Promise<boolean> {
  const { statusCode, statusMsg } = await VerificationAPI.sendVerificationCode({
    phoneNumber: normalizePhoneNumber(typedNumber),
    // The only value that there is: players who are signed out send it, too.
    location: 'LOGGED_IN',
  });
  if (statusCode < 400) return true;
  tellCodeRefusal(statusMsg);
  return false;
}
