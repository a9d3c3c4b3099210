import { supportAddress } from '@/api/supportAddress';
import { tellFailure } from '@/api/tellFailure';
import { i18n } from '@/i18n';
import { auth } from '@/session';

/** Tells the player that a request has failed, with the support's mail address. Shows nothing if the session has ended. */
export function showSupportAlert(error: unknown, onConfirm?: () => void) {
  const emailAddress = supportAddress(auth.getState().regionCode);
  tellFailure(error, i18n.t('UnknownErrorTitle'), i18n.t('UnknownErrorDescription', { emailAddress }), [
    { text: i18n.t('Confirm'), onPress: onConfirm },
  ]);
}
