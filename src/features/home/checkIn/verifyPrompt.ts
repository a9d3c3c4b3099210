import { storage } from '@/platform/storage';
import { auth } from '@/session';

const keyOf = () => `check_in_refused_${auth.getState().userInfo.uid}`;

/**
 * Remembers that the check-in has asked for a verified phone number or email address: until the player has one, it no longer
 * opens automatically.
 */
export function rememberAskedToVerify() {
  storage.setItem(keyOf(), 'true').catch((error: unknown) => console.log('It will be asked again:', error));
}

export const wasAskedToVerify = async () => !!(await storage.getItem(keyOf()));
