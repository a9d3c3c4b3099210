import { CS_EMAIL_GLOBAL } from '@/api/config';
import { tellFailure } from '@/api/tellFailure';
import { i18n } from '@/i18n';

export function showConnectionAlert(error: unknown) {
  const contact = i18n.t('ContactUnknownErrorTo', { emailAddress: CS_EMAIL_GLOBAL });
  tellFailure(error, `${i18n.t('InternetError')} ${contact}`);
}
