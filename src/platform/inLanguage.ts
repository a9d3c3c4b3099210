import { locale } from './locale';

/** For the few words of the stand-ins, which no text table of the game holds. */
export function inLanguage(english: string, korean: string) {
  return locale.getLocales()[0]?.languageCode === 'ko' ? korean : english;
}
