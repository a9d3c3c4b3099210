import { loadClientTokenFromStorage } from '@/api/clients';
import { VerificationAPI } from '@/api/verification';
import { EmailRefusal } from '@/api/verification/records';

type EmailCheck =
  | { outcome: 'linked' | 'noAccount' | 'wrongCode' | 'unexpected' }
  /** Another account holds the address. */
  | { outcome: 'taken'; username: string }
  /** The address belongs to this account, whose password may now be set anew. */
  | { outcome: 'recognised'; username: string; accessToken: string };

const OK = 200;
const { ADDRESS_REFUSED, WRONG_CODE } = EmailRefusal;

/** Links the address to the account of the player who is signed in. */
export async function linkEmail(email: string, verificationCode: string): Promise<EmailCheck> {
  const { statusCode, userEmail } = await VerificationAPI.saveNewEmail({ email, verificationCode });
  if (statusCode === OK) return { outcome: 'linked' };
  if (statusCode === WRONG_CODE) return { outcome: 'wrongCode' };
  if (statusCode !== ADDRESS_REFUSED || !userEmail) return { outcome: 'unexpected' };
  return { outcome: 'taken', username: userEmail.user.username };
}

/** Finds the account that holds the address, for a player who is signed out. */
export async function findAccountByEmail(email: string, verificationCode: string): Promise<EmailCheck> {
  const { statusCode, userEmail, accessToken } = await VerificationAPI.checkEmailVerificationCode({
    email,
    verificationCode,
    clientToken: await loadClientTokenFromStorage(),
  });
  // For a player who is signed out, this code means that no account holds the address.
  if (statusCode === ADDRESS_REFUSED) return { outcome: 'noAccount' };
  if (statusCode === WRONG_CODE) return { outcome: 'wrongCode' };
  if (statusCode !== OK || !userEmail || !accessToken) return { outcome: 'unexpected' };
  return { outcome: 'recognised', username: userEmail.user.username, accessToken };
}
