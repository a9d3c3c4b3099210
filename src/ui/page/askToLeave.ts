import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

/** Asks the player before unsaved changes are lost. */
export function askToLeave(onLeave: () => void) {
  alert(i18n.t('Exit'), i18n.t('NoSaveAfterChangeWarningMessage'), [
    { text: i18n.t('Exit'), style: 'destructive', onPress: onLeave },
    { text: i18n.t('No'), style: 'cancel' },
  ]);
}
