import { seasonOf } from '@/api/users/records';
import { dayjs, getKST } from '@/i18n/time';
import { auth } from './auth';

/** The name of a picture that is drawn for each season: `slot` becomes `slot_winter` while the home tab is dressed for winter. */
export function seasonalName(name: string): string {
  const { season = seasonOf(dayjs(getKST()).format('YYYY-MM-DD')) } = auth.getState().homeData.appTheme;
  return `${name}_${season}`;
}
