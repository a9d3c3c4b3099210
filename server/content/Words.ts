import { isKoreanEdition } from '../../src/platform/locale/contract.ts';

/** A text in both languages of the game. */
export interface Words {
  ko: string;
  en: string;
}

/** The text as players of a region read it: Korean in the Korean edition, English everywhere else. */
export function say(words: Words, regionCode: string): string {
  return isKoreanEdition(regionCode) ? words.ko : words.en;
}

/** How pictures with words on them and web pages name the language of a region. */
export const languageOf = (regionCode: string): 'ko' | 'en' => (isKoreanEdition(regionCode) ? 'ko' : 'en');

/** How pictures name the country of a region, if they differ by more than the language. */
export const countryOf = (regionCode: string): 'kr' | 'us' => (isKoreanEdition(regionCode) ? 'kr' : 'us');
