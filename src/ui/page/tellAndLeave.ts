import { Refusal } from '@/api/accepted';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { showUnexpectedErrorAlert } from './showUnexpectedErrorAlert';

/** For a machine that cannot go on. `refusedText` is for a "no": most likely another device has used up what it takes. */
export function tellAndLeave(error: unknown, refusedText: string, leave: () => void) {
  console.log('The machine gave nothing:', error);
  if (!(error instanceof Refusal)) return showUnexpectedErrorAlert(leave);
  alert(refusedText, undefined, [{ text: i18n.t('Confirm'), onPress: leave }]);
}
