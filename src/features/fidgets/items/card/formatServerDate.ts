import { dayjs, shiftToLocalTime, type TimeInput } from '@/i18n/time';
import { isKoreanEdition } from '@/platform/locale/contract';

/** The back end writes Korean time: Korean players read its date as it is written, all others the date in UTC. */
export function formatServerDate(time: TimeInput, regionCode: string): string {
  return isKoreanEdition(regionCode)
    ? dayjs.utc(time).format('YYYY년 MM월 DD일')
    : shiftToLocalTime(time).utc().locale('en').format('MMM DD, YYYY');
}
