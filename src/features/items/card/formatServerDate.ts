import { dayjs, type TimeInput } from '@/i18n/time';

const KOREAN_OFFSET_HOURS = 9;

/** Korean players read Korea's date, all others the one that UTC had at that moment. */
export function formatServerDate(time: TimeInput, regionCode: string): string {
  const koreanClock = dayjs.utc(time);
  return regionCode === 'KR'
    ? koreanClock.format('YYYY년 MM월 DD일')
    : koreanClock.subtract(KOREAN_OFFSET_HOURS, 'hour').locale('en').format('MMM DD, YYYY');
}
