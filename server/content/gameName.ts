import type { Words } from './Words.ts';

/** Each edition of the game has a name of its own. */
export const gameName: Words = { ko: '토뭉이 온라인', en: 'Wendlemoor' };
