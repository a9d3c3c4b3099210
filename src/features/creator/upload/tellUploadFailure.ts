import { i18n, type TextKey } from '@/i18n';
import { alert } from '@/platform/alert';

export const WRONG_TYPE = 502;

const reasons: Readonly<Record<number, TextKey>> = {
  429: 'FailUploadTooMany',
  501: 'FailUploadFileSize',
  [WRONG_TYPE]: 'FailUploadImageType',
};

/** Says why a picture was not taken, by the HTTP status of the answer; without one nobody has answered. */
export const tellUploadFailure = (status = 0) =>
  alert(i18n.t(reasons[status] ?? 'UnknownErrorOccured'), status === 0 ? i18n.t('InternetError') : undefined);
