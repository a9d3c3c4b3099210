import { i18n } from '@/i18n';
import { LostConnection } from './lostConnection';
import { showUnknownErrorAlert } from './showUnknownErrorAlert';
import { tellFailure } from './tellFailure';

/** For what can be sent again by another press. `tellOther` is for failures that are not the line's. */
export function tellUnsent(error: unknown, tellOther = showUnknownErrorAlert): void {
  if (error instanceof LostConnection) tellFailure(error, i18n.t('InternetError'), i18n.t('TryAgainLater'));
  else tellOther(error);
}
