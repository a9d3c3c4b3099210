import { loadClientTokenFromStorage } from '@/api/clients';
import type { UserInfo } from '@/api/users/records';
import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { auth, setUidToken } from '@/session';

/** What the app tells the back end about the device at sign-up and sign-in. */
export async function describeDevice() {
  const [clientToken, deviceId] = await Promise.all([loadClientTokenFromStorage(), device.getDeviceId()]);
  return { clientToken, deviceId, regionCode: auth.getState().regionCode };
}

/** Starts the session of a player who has just signed up or in: the loading screen takes over. */
export function enterGame({ uid, username }: UserInfo, loginToken: string, how: 'signup' | 'signin') {
  attribution.setUser({ ID: String(uid), alias: { username }, attributes: { username } });
  attribution.trackEvent(`airbridge.user.${how}`);
  setUidToken(loginToken);
}
