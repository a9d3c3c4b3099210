import { toyByWord, fallbackToys } from '../../content/toyByWord.ts';
import { drawFidget, FIDGET_SIZE } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { cloud, sparkle } from '../kit/shapes.ts';
import type { Recipes } from '../Recipe.ts';

const SIDE = 300;
const codes = [...new Set([...Object.values(toyByWord), ...fallbackToys])].join('|');

/** A toy that looks over the edge of a web page's text. */
const guest = async (toy: string): Promise<Picture> =>
  still(SIDE, SIDE, nested(await drawFidget({ toy }), { x: 0, y: 0, scale: SIDE / FIDGET_SIZE }));

/** Clouds and sparkles on a transparent ground, for the top of a web page. */
const sky = (): Picture =>
  still(
    1080,
    460,
    cloud(170, 320, 1.25, 0.5),
    cloud(930, 270, 1.7, 0.55),
    cloud(560, 120, 0.8, 0.4),
    sparkle(470, 300, 52),
    sparkle(880, 110, 40),
    sparkle(40, 200, 44),
  );

export const webPageRecipes: Recipes = { 'pages/sky.png': sky, [`pages/{${codes}}.png`]: guest };
