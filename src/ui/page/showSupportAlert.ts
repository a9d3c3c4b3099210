import { supportAddress } from '@/api/supportAddress';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { auth } from '@/session';

/** Something went wrong, and who can help in the player's edition. */
export function showSupportAlert(onConfirm?: () => void) {
  const emailAddress = supportAddress(auth.getState().regionCode);
  alert(i18n.t('UnknownErrorTitle'), i18n.t('UnknownErrorDescription', { emailAddress }), [
    { text: i18n.t('Confirm'), onPress: onConfirm },
  ]);
}
