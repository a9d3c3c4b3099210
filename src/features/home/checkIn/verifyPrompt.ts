import { storage } from '@/platform/storage';
import { auth } from '@/session';

const keyOf = () => `check_in_refused_${auth.getState().userInfo.uid}`;

/** Remembers that the player was asked to verify: until that is done, the check-in no longer opens automatically. */
export function noteVerifyPrompt() {
  storage.setItem(keyOf(), 'true').catch((error: unknown) => console.log('It will be asked again:', error));
}

export const wasAskedToVerify = async () => !!(await storage.getItem(keyOf()));
