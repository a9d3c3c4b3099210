import { AppAPI } from '@/api/app';
import { INVALID_CLIENT_STATUS_CODE, TOKEN_EXPIRED_STATUS_CODE } from '@/api/auth/records';
import { initClientInfo, initClientToken, validateRegionCode } from '@/api/clients';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { pauseExecution } from '@/platform/pauseExecution';
import { loadSession, untilItWorks } from './loadSession';
import { signOut } from './signOut';
import { auth } from './store';

const MAINTENANCE_PAUSE_MS = 10_000;

/** Waits while the back end is under maintenance; the loading screen shows its notice. */
async function waitForMaintenance() {
  for (;;) {
    const maintenance = await AppAPI.getMaintenance();
    auth.setState({ maintenance });
    if (!maintenance.isMaintenance) return;
    await pauseExecution(MAINTENANCE_PAUSE_MS);
  }
}

async function register(launchFirstTime: boolean) {
  await waitForMaintenance();
  const { statusCode, uidToken, regionCode } = await initClientInfo(launchFirstTime);
  if (statusCode === 401) auth.setState({ isServerError: true });
  else if (uidToken === '') auth.setState({ isLoading: false });
  else if (statusCode !== INVALID_CLIENT_STATUS_CODE && statusCode !== TOKEN_EXPIRED_STATUS_CODE) {
    auth.setState({ regionCode });
    // A repeated step may bring the token that is already there: then nothing else would start the load.
    if (auth.getState().uidToken === uidToken) await loadSession(uidToken);
    else auth.setState({ uidToken });
  } else {
    signOut();
    alert(i18n.t('TokenExpiredGuide'), '', [
      { text: i18n.t('Confirm'), onPress: () => auth.setState({ isLoading: false }) },
    ]);
  }
}

/** Makes the device known here; once the update gate has settled also to the back end, which tells what comes next. */
export async function startRegistration(updateHasSettled: boolean) {
  const launchFirstTime = await initClientToken();
  const regionCode = await validateRegionCode();
  if (regionCode !== auth.getState().regionCode) auth.setState({ regionCode });
  if (updateHasSettled)
    await untilItWorks(
      () => register(launchFirstTime),
      () => auth.getState().isLoading,
    );
}

/** Loads a new session; after a failure the back end is asked anew whether the session still holds. */
export function startSession(uidToken: string) {
  const isWanted = () => auth.getState().uidToken === uidToken;
  let step = () => loadSession(uidToken);
  return untilItWorks(() => {
    const now = step;
    step = () => register(false);
    return now();
  }, isWanted);
}
