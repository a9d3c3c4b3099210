import type { PhoneCheckResult, VerificationError } from '@/api/verification/records';

export type PhoneCheckOutcome =
  | { kind: 'refused'; error: VerificationError | undefined }
  /** No account has the number: it becomes the player's. */
  | { kind: 'free' }
  /** The player's account holds it already. */
  | { kind: 'own' }
  /** Signed out: this account can get a new password. */
  | { kind: 'found'; username: string; accessToken: string }
  | PhoneCheckEnd;

/** A new code would not help: another account has the number, or the player is signed out and no account has it. */
export type PhoneCheckEnd = { kind: 'taken'; username: string } | { kind: 'unknown' };

/** What a checked code means for the player. `username` is "" for one who is signed out. */
export function judgePhoneCheck(
  { verified, verifiedUsername, error, accessToken }: PhoneCheckResult,
  username: string,
): PhoneCheckOutcome {
  if (!verified) return { kind: 'refused', error };
  if (username === '') {
    if (!verifiedUsername) return { kind: 'unknown' };
    return accessToken
      ? { kind: 'found', username: verifiedUsername, accessToken }
      : { kind: 'refused', error: undefined };
  }
  if (!verifiedUsername) return { kind: 'free' };
  return verifiedUsername === username ? { kind: 'own' } : { kind: 'taken', username: verifiedUsername };
}
