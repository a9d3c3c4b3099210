import type { DayGamePictures } from '../../../src/api/records.ts';

/**
 * The signs that every daily game shows. `startAds3` says that three plays are left, each for an ad. `worded` gives the path of
 * the game's own picture in the player's language.
 */
export const daySigns = (worded: (name: string) => string): DayGamePictures => ({
  startAds1: worded('start_ads_1'),
  startAds2: worded('start_ads_2'),
  startAds3: worded('start_ads_3'),
  startAds4: worded('start_ads_4'),
  startAds5: worded('start_ads_5'),
  startEnd: worded('start_end'),
  readyImage: worded('ready'),
  goImage: worded('go'),
  endImage: worded('end'),
});
