import { CS_EMAIL_GLOBAL } from '@/api/config';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

export function showConnectionAlert() {
  const contact = i18n.t('ContactUnknownErrorTo', { emailAddress: CS_EMAIL_GLOBAL });
  alert(`${i18n.t('InternetError')} ${contact}`);
}
