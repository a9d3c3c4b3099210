import { chest } from '../kit/chest.ts';
import { popCoin } from '../kit/coins.ts';
import { ribbon } from '../kit/panels.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { sparkle } from '../kit/shapes.ts';
import type { Recipes } from '../Recipe.ts';

const reward = (): Picture =>
  still(
    300,
    300,
    `<circle cx="150" cy="140" r="140" fill="${gradient('glow', '#FFF6B8', '#FFE98A99', '#FFE98A00')}"/>`,
    chest(popCoin),
    sparkle(238, 56, 56),
    sparkle(52, 74, 38),
  );

/** The ribbon on which the app writes the title of the daily rewards. */
const emptyRibbon = (): Picture => still(840, 200, ribbon('', 420, 84, { width: 780, height: 128 }));

export const checkInRecipes: Recipes = { 'home/chest.png': reward, 'home/ribbon.png': emptyRibbon };
