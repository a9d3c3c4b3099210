import type { BannerKey } from '../content/banners.ts';

/** Events whose screens and endpoints are there: each has its banner on the home tab. */
export const openEvents: readonly BannerKey[] = [
  'halloween',
  'summerGatcha2025',
  'summerContest2025',
  'aquariumSummon',
  'aquariumAudition',
  'summerContest2025Lottery',
];
