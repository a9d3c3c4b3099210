import { UploadRefusal } from '@/api/custom/records';
import { i18n, type TextKey } from '@/i18n';
import { alert } from '@/platform/alert';

const reasons: Readonly<Record<number, TextKey>> = {
  [UploadRefusal.TOO_MANY]: 'FailUploadTooMany',
  [UploadRefusal.TOO_LARGE]: 'FailUploadFileSize',
  [UploadRefusal.NO_PICTURE]: 'FailUploadImageType',
};

/** Tells the player why an upload failed. `status` is the HTTP status of the answer, 0 if there was no answer. */
export const tellUploadFailure = (status = 0) =>
  alert(i18n.t(reasons[status] ?? 'UnknownErrorOccured'), status === 0 ? i18n.t('InternetError') : undefined);
