import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

/** For a page that cannot go on: `onConfirm` leads out of it. */
export function showUnexpectedErrorAlert(onConfirm: () => void) {
  alert(i18n.t('UnExectedErrorMessage'), undefined, [{ text: i18n.t('Confirm'), onPress: onConfirm }]);
}
