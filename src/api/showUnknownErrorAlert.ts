import { i18n } from '@/i18n';
import { CS_EMAIL_GLOBAL, CS_EMAIL_KR } from './config';
import { tellFailure } from './tellFailure';

/** For a failure without a text of its own. Pass the caught error, if any: no alert is shown for a `SessionEnded`. */
export function showUnknownErrorAlert(error?: unknown): void {
  const emailAddress = i18n.language === 'ko' ? CS_EMAIL_KR : CS_EMAIL_GLOBAL;
  tellFailure(error, i18n.t('UnknownErrorOccured'), i18n.t('ContactUnknownErrorTo', { emailAddress }));
}
