import { tellFailure } from '@/api/tellFailure';
import { i18n } from '@/i18n';

/** For a page that cannot go on: `onConfirm` leads out of it. `error`: why a request failed, if that is the cause. */
export function showUnexpectedErrorAlert(onConfirm: () => void, error?: unknown) {
  tellFailure(error, i18n.t('UnExectedErrorMessage'), undefined, [
    { text: i18n.t('Confirm'), onPress: onConfirm },
  ]);
}
