import { isKoreanEdition } from '../../src/platform/locale/contract.ts';

/** A text in both languages of the game. */
export interface Words {
  ko: string;
  en: string;
}

/** The text as players of a region read it: Korean in the Korean edition, English everywhere else. */
export function textFor(words: Words, regionCode: string): string {
  return isKoreanEdition(regionCode) ? words.ko : words.en;
}

/** The language of a region, as it is written in the paths of pictures and in links to web pages. */
export const languageOf = (regionCode: string): 'ko' | 'en' => (isKoreanEdition(regionCode) ? 'ko' : 'en');

/** The edition of a region, as it is written in the paths of pictures that differ by more than the language. */
export const countryOf = (regionCode: string): 'kr' | 'us' => (isKoreanEdition(regionCode) ? 'kr' : 'us');
