import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { LostConnection } from './lostConnection';
import { showUnknownErrorAlert } from './showUnknownErrorAlert';

/** Tells the player to try again when a request has failed for lack of a connection. `tellOther` reports other failures. */
export function alertRequestFailure(error: unknown, tellOther = showUnknownErrorAlert): void {
  if (error instanceof LostConnection) alert(i18n.t('InternetError'), i18n.t('TryAgainLater'));
  else tellOther(error);
}
