import type { Words } from './Words.ts';

/** Each edition has its own. */
export const gameName: Words = { ko: '토뭉이 온라인', en: 'Wendlemoor' };
