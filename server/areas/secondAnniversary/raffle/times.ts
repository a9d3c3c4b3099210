import { DAY, fromKoreanTime, HOUR } from '../../../store/Clock.ts';

export const WEEK = 7 * DAY;
/** One of the weekly draws: they are on Saturdays at seven in the evening, in Korea. */
const A_DRAW = fromKoreanTime('2025-09-06T19:00:00');
/** From the draw until midnight. */
const PAUSE = 5 * HOUR;

/** When the winners are drawn next. */
export const nextDraw = (now: number): number => A_DRAW + (Math.floor((now - A_DRAW) / WEEK) + 1) * WEEK;

/**
 * Whether no postcards are accepted: from the draw on Saturday until the new round begins on Sunday. The app opens no new
 * postcard in the hour before the draw, but one that was begun earlier can still be sent.
 */
export const isPostClosed = (now: number): boolean => now - (nextDraw(now) - WEEK) < PAUSE;
