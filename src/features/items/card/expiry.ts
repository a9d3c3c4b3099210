import { RARITY_INFO_ID, type ItemInfo } from '@/api/items/records';
import { i18n } from '@/i18n';
import { dayjs, shiftToLocalTime } from '@/i18n/time';
import { formatServerDate } from './formatServerDate';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** What the back end writes for "no date". */
const NO_DATE = '0000-00-00 00:00:00';
const NEVER = '2033-01-30 00:00:00';

export const hasDate = (time: string | null): time is string => !!time && time !== NO_DATE;

/** Milliseconds until a limited fidget is no longer made; 0 when it is over or never comes. */
export function findRemainingTime({ rarityInfoId, expiredAt }: ItemInfo, now: number): number {
  if (rarityInfoId !== RARITY_INFO_ID.LIMITED || !hasDate(expiredAt) || expiredAt === NEVER) return 0;
  return Math.max(0, shiftToLocalTime(expiredAt).valueOf() - now) || 0;
}

export const isLastDay = (remaining: number) => remaining < DAY;

/** A countdown on the last day, the date before that. */
export function describeExpiry(expiredAt: string, remaining: number, regionCode: string): string {
  const isKorean = regionCode === 'KR';
  if (!isLastDay(remaining)) {
    // Something that ends at midnight is still there on the day before.
    return formatServerDate(isKorean ? dayjs.utc(expiredAt).subtract(1, 'minute') : expiredAt, regionCode);
  }
  const hours = Math.floor(remaining / HOUR);
  const minutes = Math.floor((remaining % HOUR) / MINUTE);
  const seconds = String(Math.floor((remaining % MINUTE) / SECOND)).padStart(2, '0');
  return i18n.t(isKorean ? 'TimeLeftKorean' : 'TimeLeftGlobal', { hours, minutes, seconds });
}
