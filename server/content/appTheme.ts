import type { HomeData } from '../../src/api/users/records.ts';

/**
 * The look of home, tabs and draw. Pictures at /cdn/app_theme/<part>.png: trade_button, draw_button, ad_button
 * (2 : 1, without text), trade_decorator, draw_decorator, ad_decorator (square), draw_background (portrait).
 */
const part = (name: string) => `/cdn/app_theme/${name}.png`;

const button = (name: string) => ({
  backgroundImagePath: part(`${name}_button`),
  decoratorImagePath: part(`${name}_decorator`),
});

export const appTheme: HomeData['appTheme'] = {
  adButton: button('ad'),
  drawButton: button('draw'),
  tradeButton: button('trade'),
  drawResultBackgroundImagePath: part('draw_background'),
  primaryColor: '#FF54AF',
  secondaryColor: '#7B5CF0',
};
