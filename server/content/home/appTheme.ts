import type { HomeData } from '../../../src/api/users/records.ts';
import type { Season } from '../season.ts';

/**
 * The season's look of the home tab, the tab bar and the screen where players draw fidgets. Pictures at
 * /cdn/app_theme/<season>/<part>.png: trade_button, draw_button, bonus_button (2 : 1, without text), their decorators
 * (square), draw_background (portrait), sky and meadow (the top and the end of the home tab).
 */
export function appTheme(season: Season): HomeData['appTheme'] {
  const part = (name: string) => `/cdn/app_theme/${season}/${name}.png`;
  const button = (name: string) => ({
    backgroundImagePath: part(`${name}_button`),
    decoratorImagePath: part(`${name}_decorator`),
  });
  return {
    season,
    // Ad blockers would block a picture called "ad_button".
    adButton: button('bonus'),
    drawButton: button('draw'),
    tradeButton: button('trade'),
    drawResultBackgroundImagePath: part('draw_background'),
    skyImagePath: part('sky'),
    meadowImagePath: part('meadow'),
    primaryColor: '#FF54AF',
    secondaryColor: '#7B5CF0',
  };
}
