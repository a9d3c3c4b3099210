import { getKST } from '@/i18n/time';

const SATURDAY = 6;
const EVENING = 18;

/** The winners are drawn then, in Korea: nobody writes until midnight. */
export function isSaturdayEvening(): boolean {
  const korea = new Date(getKST());
  return korea.getDay() === SATURDAY && korea.getHours() >= EVENING;
}
