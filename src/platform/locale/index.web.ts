import type { Locale } from './contract';
import { findCountry } from './findCountry';

export type { Locale } from './contract';

/** Newer browsers tell the time zone with it. `Intl.DateTimeFormat` also loads all date formats, which delays the app's start. */
const { Temporal } = globalThis as { Temporal?: { Now: { timeZoneId(): string } } };

/** Used in place of `expo-localization`, which also loads number formats: on a slow device that delays the app's start. */
export const locale: Locale = {
  getLocales: () =>
    // Some browsers name no language.
    (navigator.languages.length ? navigator.languages : ['en']).map((languageTag) => ({
      languageTag,
      languageCode: (languageTag.split('-')[0] ?? '').toLowerCase(),
      countryCode: /-([a-z]{2})(?:-|$)/i.exec(languageTag)?.[1]?.toUpperCase() ?? '',
    })),
  getCountry: () => findCountry(locale.getLocales()),
  getTimeZone: () =>
    Temporal?.Now.timeZoneId() ?? (Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC'),
};
