import { SessionEnded } from '@/api/SessionEnded';
import { supportAddress } from '@/api/supportAddress';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { auth } from '@/session';

/** Tells the player that a request has failed, with the support's mail address. Shows nothing if the session has ended. */
export function showSupportAlert(error: unknown, onConfirm?: () => void) {
  if (error instanceof SessionEnded) return;
  const emailAddress = supportAddress(auth.getState().regionCode);
  alert(i18n.t('UnknownErrorTitle'), i18n.t('UnknownErrorDescription', { emailAddress }), [
    { text: i18n.t('Confirm'), onPress: onConfirm },
  ]);
}
