import { storage } from '@/platform/storage';
import { auth } from '@/session';

const keyOf = () => `check_in_refused_${auth.getState().userInfo.uid}`;

/** Whoever would rather not be verified is not asked again; the bonus sheet still leads to the check-in. */
export function refuseCheckIn() {
  storage
    .setItem(keyOf(), 'true')
    .catch((error: unknown) => console.log('The refusal was not noted:', error));
}

export const hasRefusedCheckIn = async () => !!(await storage.getItem(keyOf()));
