import { storage } from '@/platform/storage';
import { auth } from '@/session';

const keyOf = () => `check_in_refused_${auth.getState().userInfo.uid}`;

/** The check-in asks to be verified once by itself, however that was answered; the bonus sheet still leads to it. */
export function noteVerifyPrompt() {
  storage.setItem(keyOf(), 'true').catch((error: unknown) => console.log('It will be asked again:', error));
}

export const wasAskedToVerify = async () => !!(await storage.getItem(keyOf()));
