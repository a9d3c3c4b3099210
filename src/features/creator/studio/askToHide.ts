import { FIDGET_TYPE, FLOOR_TYPE } from '@/api/custom';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

/** What is hidden leaves the creator's lists; what players own already stays with them. */
export function askToHide(type: number, onHide: () => void) {
  if (type < FIDGET_TYPE || type > FLOOR_TYPE) return;
  const isFidget = type === FIDGET_TYPE;
  alert(
    i18n.t(isFidget ? 'HideFidgetsTitle' : 'HideAssetsTitle'),
    i18n.t(isFidget ? 'HideFidgetsGuide' : 'HideAssetsGuide'),
    [{ text: i18n.t('Yes'), onPress: onHide }, { text: i18n.t('No') }],
  );
}
