import { still } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { heartShape, star } from '../kit/shapes.ts';
import type { Recipes } from '../Recipe.ts';

const GLINT =
  '<ellipse cx="34" cy="34" rx="11" ry="6" fill="#fff" opacity=".85" transform="rotate(-38 34 34)"/>';

/** What flies off a rare fidget when it is squeezed. */
export const squeezeSparkRecipes: Recipes = {
  'flying/heart.png': () =>
    still(
      96,
      96,
      heartShape(48, 49, 92, '#FFFFFF'),
      heartShape(48, 49, 76, gradient('down', '#FF9AD0', '#FF3E8F')),
      GLINT,
    ),
  'flying/star.png': () =>
    still(
      96,
      96,
      star(48, 51, 92, '#FFFFFF'),
      star(48, 51, 72, gradient('down', '#FFEE8A', '#FFB21F')),
      GLINT,
    ),
  'flying/drop.png': () =>
    still(
      96,
      96,
      `<path d="M48 5Q82 46 80 62A32 30 0 0 1 16 62Q14 46 48 5Z" fill="${gradient('down', '#B8F0FF', '#3DA5FF')}" stroke="#fff" stroke-width="7" stroke-linejoin="round"/><ellipse cx="34" cy="58" rx="7" ry="12" fill="#fff" opacity=".85" transform="rotate(16 34 58)"/>`,
    ),
};
