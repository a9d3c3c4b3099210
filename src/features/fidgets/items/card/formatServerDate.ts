import { dayjs, shiftToLocalTime, type TimeInput } from '@/i18n/time';
import { isKoreanEdition } from '@/platform/locale/contract';

/** Korean players read Korea's date, all others the one that UTC had at that moment. */
export function formatServerDate(time: TimeInput, regionCode: string): string {
  return isKoreanEdition(regionCode)
    ? dayjs.utc(time).format('YYYY년 MM월 DD일')
    : shiftToLocalTime(time).utc().locale('en').format('MMM DD, YYYY');
}
