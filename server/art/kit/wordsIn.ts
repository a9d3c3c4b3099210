/** The words for a picture in the `language` that its path names, 'ko' or 'en'. */
export const wordsIn = (language: string, ko: string, en: string): string => (language === 'ko' ? ko : en);
