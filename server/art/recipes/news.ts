import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { rays, sparkle } from '../kit/shapes.ts';
import { emojiToy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';
import { drawMachine } from './drawMachine.ts';
import { photocard } from './photocards.ts';

const SIDE = 360;

/** A picture of home's news. It is shown as small as a thumb, and so has only a few large things. */
const card = (colours: readonly [string, string], ...things: string[]): Picture =>
  still(
    SIDE,
    SIDE,
    `<clipPath id="card"><rect width="${SIDE}" height="${SIDE}" rx="64"/></clipPath><g clip-path="url(#card)">`,
    `<rect width="${SIDE}" height="${SIDE}" fill="${gradient('down', ...colours)}"/>`,
    rays(180, 200, 300, 14, '#FFFFFF30'),
    ...things,
    '</g>',
  );

/** Pictures of home's news. Some games and parties have theirs among their own pictures. */
export const newsRecipes: Recipes = {
  'news/first_draw.png': () =>
    card(
      ['#9FDBFF', '#3D8DF5'],
      nested(drawMachine(), { x: 42, y: 30, scale: 0.69 }),
      sparkle(66, 74, 58, '#FFF3B0'),
      sparkle(306, 92, 44),
    ),
  'news/photocards.png': () =>
    card(
      ['#B9F08A', '#2FB77A'],
      nested(photocard('Blue', 'face'), { x: 120, y: 22, scale: 0.55, turn: 12 }),
      nested(photocard('Pink', 'face'), { x: -18, y: 56, scale: 0.6, turn: -10 }),
      sparkle(64, 62, 54, '#FFF3B0'),
    ),
  'news/keys.png': () =>
    card(
      ['#FFB3E2', '#A45BF0'],
      emojiToy('1f984', 130, 236, { size: 300, flip: true }),
      emojiToy('1f511', 280, 252, { size: 156, turn: 14 }),
      sparkle(290, 84, 64, '#FFF3B0'),
      sparkle(60, 66, 40),
    ),
  'news/magic.png': () =>
    card(
      ['#8F7BF5', '#5A3AC4'],
      `<path d="M250 236C150 170 168 74 250 122C332 74 350 170 250 236Z" fill="none" stroke="#FF4FA3" stroke-width="18"/>`,
      emojiToy('1f438', 134, 236, { size: 250 }),
      emojiToy('1fa84', 286, 270, { size: 130, flip: true, finish: 'gold' }),
      sparkle(70, 74, 56, '#FFF3B0'),
    ),
  'news/train.png': () =>
    card(
      ['#7A4DF0', '#2C1B78'],
      emojiToy('1fa90', 286, 84, { size: 120, turn: -8 }),
      emojiToy('1f682', 164, 212, { size: 270 }),
      emojiToy('1f48c', 288, 286, { size: 110, turn: 10 }),
      sparkle(70, 66, 48, '#FFF3B0'),
    ),
};
