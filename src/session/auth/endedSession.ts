import { INVALID_CLIENT_STATUS_CODE, TOKEN_EXPIRED_STATUS_CODE } from '@/api/auth/records';
import { initClientInfo, type ClientRegistration } from '@/api/clients';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { getUserInfo } from './refresh';
import { signOut } from './signOut';
import { auth } from './store';

const NO_SESSION = 401;
const BARRED = 403;

/** The answer to a registration that brought a session which the back end no longer accepts. */
export const hasEnded = ({ statusCode }: ClientRegistration) =>
  statusCode === INVALID_CLIENT_STATUS_CODE || statusCode === TOKEN_EXPIRED_STATUS_CODE;

/** Signs the player out and says so; the start screen comes with the alert's button. */
export function leaveEndedSession() {
  auth.setState({ isLoading: true });
  signOut();
  alert(i18n.t('TokenExpiredGuide'), '', [
    { text: i18n.t('Confirm'), onPress: () => auth.setState({ isLoading: false }) },
  ]);
}

/**
 * Asked when the back end refused a request. A session that ended elsewhere ends here too, and a new penalty opens its
 * gate: otherwise every button would go on failing without a reason.
 */
export async function isSessionOver(status: number) {
  if (status !== NO_SESSION && status !== BARRED) return false;
  const { uidToken } = auth.getState();
  const isOver = () => uidToken === '' || auth.getState().uidToken !== uidToken;
  if (isOver()) return true;
  try {
    if (status === BARRED) await getUserInfo();
    else {
      const registration = await initClientInfo(false);
      const isUnknown = registration.uidToken === '' || hasEnded(registration);
      if (isUnknown && !isOver()) leaveEndedSession();
    }
  } catch (error) {
    console.log('The session could not be checked:', error);
  }
  return isOver();
}
