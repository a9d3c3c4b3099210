import { dayjs, shiftToLocalTime, type TimeInput } from '@/i18n/time';

/** Korean players read Korea's date, all others the one that UTC had at that moment. */
export function formatServerDate(time: TimeInput, regionCode: string): string {
  return regionCode === 'KR'
    ? dayjs.utc(time).format('YYYY년 MM월 DD일')
    : shiftToLocalTime(time).utc().locale('en').format('MMM DD, YYYY');
}
