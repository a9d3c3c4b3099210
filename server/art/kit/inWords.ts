/** For pictures that carry words: `language` is the part of their path that names it, 'ko' or 'en'. */
export const inWords = (language: string, ko: string, en: string): string => (language === 'ko' ? ko : en);
