import { afterEach, expect, it, vi } from 'vitest';
import { locale } from './index.web';

afterEach(() => vi.unstubAllGlobals());

it.each([
  [['ko-KR', 'en-US'], 'ko', 'KR'],
  [['en', 'ko-KR'], 'en', 'KR'],
  [['zh-Hant-TW'], 'zh', 'TW'],
  [['es-419'], 'es', 'US'],
  [[], 'en', 'US'],
])('reads %j as the language %s in the country %s', (languages, language, country) => {
  vi.stubGlobal('navigator', { languages });
  expect([locale.getLocales()[0]?.languageCode, locale.getCountry()]).toEqual([language, country]);
});
