import { FIDGET_TYPE, FLOOR_TYPE } from '@/api/custom';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

export const hideTitle = (type: number) =>
  i18n.t(type === FIDGET_TYPE ? 'HideFidgetsTitle' : 'HideAssetsTitle');

/** Asks whether to hide a submission. It leaves the creator's lists; players who own the fidget keep it. */
export function askToHide(type: number, onHide: () => void) {
  // A kind of submission that this version of the app does not know.
  if (type < FIDGET_TYPE || type > FLOOR_TYPE) return;
  alert(hideTitle(type), i18n.t(type === FIDGET_TYPE ? 'HideFidgetsGuide' : 'HideAssetsGuide'), [
    { text: i18n.t('Yes'), onPress: onHide },
    { text: i18n.t('No') },
  ]);
}
