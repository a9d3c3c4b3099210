import type { PreferredLocale } from './contract';

/** A language can be chosen without a country ("en"); the player's next language often names one. */
export const findCountry = (locales: readonly PreferredLocale[]): string =>
  locales.find(({ countryCode }) => countryCode)?.countryCode ?? 'US';
