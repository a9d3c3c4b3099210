import { timeOffSet } from './koreanTime';
import { ENABLE_VIRTUAL_TIME, getVirtualOffsetMs } from './virtualClock';

const HOUR = 3_600_000;

/**
 * The clock of dated events. A date made from it reads as Korea's clocks do on every device; as an instant it is exact
 * only on devices set to Korean time, so events open and close hours early or late elsewhere.
 */
export function getKST(): number {
  const now = Date.now() + (ENABLE_VIRTUAL_TIME ? getVirtualOffsetMs() : 0);
  return now - timeOffSet(now) * HOUR;
}

const isNowBetween = (start: number, end: number) => {
  const now = getKST();
  return start <= now && now <= end;
};

/** Whether an event of the Korean edition is on. Both ends belong to it. */
export const isSpecialTimeKR = (start: number, end: number, regionCode: string) =>
  regionCode === 'KR' && isNowBetween(start, end);

/** The same for every other edition. */
export const isSpecialTimeUS = (start: number, end: number, regionCode: string) =>
  regionCode !== 'KR' && isNowBetween(start, end);
