import { DAY, koreanDay } from '../store/Clock.ts';

/** The same list in the same order, but beginning with another entry each day. */
export function turnDaily<Entry>(list: readonly Entry[], now: number): Entry[] {
  const first = Math.floor(Date.parse(koreanDay(now)) / DAY) % list.length;
  return [...list.slice(first), ...list.slice(0, first)];
}
