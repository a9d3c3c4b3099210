/** Milliseconds. */
export const MINUTE = 60_000;
export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

const KOREA = 9 * HOUR;

/** A moment as the app reads it: Korean wall-clock time without a zone, "2024-05-01T09:30:00". */
export function koreanTime(moment: number): string {
  return new Date(moment + KOREA).toISOString().slice(0, 19);
}

/** The Korean calendar day, "2024-05-01"; daily things begin anew with it. */
export function koreanDay(moment: number): string {
  return koreanTime(moment).slice(0, 10);
}

/** The moment that a Korean wall-clock text names; NaN when it names none. */
export function fromKoreanTime(text: string): number {
  return Date.parse(`${text.length === 10 ? `${text}T00:00:00` : text}Z`) - KOREA;
}
