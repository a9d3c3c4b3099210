import { mix } from '../kit/mix.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { shade } from '../kit/shade.ts';
import { heartShape, PLATES, star, twinkles, type PlateColour } from '../kit/shapes.ts';
import { toy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

const [WIDTH, HEIGHT] = [780, 1688];

/** Buttons of home and header: twice as wide as high, the words come from the app. */
const BUTTONS: Readonly<Record<string, readonly [PlateColour, string]>> = {
  trade: ['pink', '1f91d'],
  draw: ['blue', '1f381'],
  ad: ['violet', '1f4fa'],
};

/** It fills the button to its edges; the app rounds the corners. */
function button(kind: string): Picture {
  const [colour] = BUTTONS[kind] ?? ['pink'];
  const [light, main, dark] = PLATES[colour];
  return still(
    560,
    280,
    `<rect width="560" height="280" fill="${dark}"/><rect width="560" height="250" rx="60" fill="${shade('down', light, main)}"/><rect width="560" height="150" fill="${shade('down', light, mix(light, main, 0.6))}"/>`,
    `<rect x="70" y="20" width="420" height="44" rx="22" fill="#fff" opacity=".42"/><g opacity=".3">${heartShape(70, 190, 74, '#FFFFFF')}${star(500, 120, 92, '#FFFFFF')}${heartShape(440, 214, 44, '#FFFFFF')}${star(140, 110, 46, '#FFFFFF')}</g>`,
  );
}

const decorator = (kind: string): Picture => {
  const [, code] = BUTTONS[kind] ?? ['pink', '1f31f'];
  const friend = kind === 'trade' ? '1f438' : kind === 'draw' ? '1f437' : '1f425';
  return still(240, 240, toy(friend, 108, 112, { size: 200 }), toy(code, 176, 176, { size: 118, turn: 8 }));
};

export const themeRecipes: Recipes = {
  'app_theme/{trade|draw|ad}_button.png': button,
  'app_theme/{trade|draw|ad}_decorator.png': decorator,
  'app_theme/draw_background.png': () =>
    still(
      WIDTH,
      HEIGHT,
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="${shade('down', '#FFE3F2', '#F3E4FF', '#DDF1FF')}"/>`,
      twinkles(WIDTH, HEIGHT, 60, 1),
      ...[
        [90, 210, 120],
        [690, 330, 90],
        [60, 980, 80],
        [720, 1180, 130],
        [120, 1540, 110],
      ].map(([x = 0, y = 0, size = 0], i) =>
        i % 2 ? star(x, y, size, '#FFFFFFB0') : heartShape(x, y, size, '#FFFFFFB0'),
      ),
    ),
};
