import type { Locale } from './contract';
import { findCountry } from './findCountry';

export type { Locale } from './contract';

/** Newer browsers tell the zone at once; the older way first loads all forms of dates, another tenth of the start. */
const { Temporal } = globalThis as { Temporal?: { Now: { timeZoneId(): string } } };

/** Asked directly: on a slow device the package spends a tenth of the start on number formats that nobody needs. */
export const locale: Locale = {
  getLocales: () =>
    // Some browsers name none.
    (navigator.languages.length ? navigator.languages : ['en']).map((languageTag) => ({
      languageTag,
      languageCode: (languageTag.split('-')[0] ?? '').toLowerCase(),
      countryCode: /-([a-z]{2})(?:-|$)/i.exec(languageTag)?.[1]?.toUpperCase() ?? '',
    })),
  getCountry: () => findCountry(locale.getLocales()),
  getTimeZone: () =>
    Temporal?.Now.timeZoneId() ?? (Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC'),
};
