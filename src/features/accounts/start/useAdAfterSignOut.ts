import { useEffect } from 'react';
import { device } from '@/platform/device';
import { API_URL, PRODUCTION_API_URL } from '@/platform/settings';
import { auth, isInterstitialReady, showInterstitial } from '@/session';

const DELAY_MS = 200;

/** Versions that end in 1 are built for testing. */
const isPublished = API_URL === PRODUCTION_API_URL && device.isRelease && !device.appVersion.endsWith('1');

/** Shows one ad to a player who has just signed out, if one is loaded. */
export function useAdAfterSignOut() {
  useEffect(() => {
    if (!auth.getState().userInfo.signOuted || !isPublished || !isInterstitialReady()) return;
    const timer = setTimeout(
      () => showInterstitial(/* onDone */ undefined, { action: 'Sign_Out' }),
      DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, []);
}
