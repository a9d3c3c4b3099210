import type { PreferredLocale } from './contract';

/** A language can be chosen without a country ("en"); the next one often names it. */
export const findCountry = (locales: readonly PreferredLocale[]): string =>
  locales.find(({ countryCode }) => countryCode)?.countryCode ?? 'US';
