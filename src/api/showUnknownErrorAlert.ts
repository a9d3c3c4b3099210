import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { CS_EMAIL_GLOBAL, CS_EMAIL_KR } from './config';

export function showUnknownErrorAlert(): void {
  const emailAddress = i18n.locale === 'ko' ? CS_EMAIL_KR : CS_EMAIL_GLOBAL;
  alert(i18n.t('UnknownErrorOccured'), i18n.t('ContactUnknownErrorTo', { emailAddress }));
}
