import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { auth } from '@/session';

/** Whether the player can pay the price in cubes; if not, says so and then goes on with `onCubeNotEnough`. */
export function checkCubesFor(price: number, onCubeNotEnough: () => void): boolean {
  const { cube } = auth.getState().userInfo;
  if (cube && price <= cube) return true;
  alert(i18n.t('CubeNotEnoughMessage'), undefined, [{ text: i18n.t('Confirm'), onPress: onCubeNotEnough }]);
  return false;
}
