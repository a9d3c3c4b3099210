import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

export function askToBlock(onYes: () => void, onNo?: () => void): void {
  alert(i18n.t('BlockUserWarning'), '', [
    { text: i18n.t('Yes'), style: 'destructive', onPress: onYes },
    { text: i18n.t('No'), style: 'cancel', onPress: onNo },
  ]);
}
