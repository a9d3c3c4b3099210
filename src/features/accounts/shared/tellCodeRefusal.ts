import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { CodeRefusal } from '@/api/verification/records';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

/** Tells the player why the back end sent no code. */
export function tellCodeRefusal(statusMsg?: string): void {
  const exceeded = i18n.t('VerificationTrialExceeded');
  if (statusMsg === CodeRefusal.TOO_MANY) alert(exceeded);
  else if (statusMsg === CodeRefusal.TOO_MANY_TODAY) alert(`${exceeded} ${i18n.t('TryAgainTomorrow')}`);
  else showUnknownErrorAlert();
}
