import { namedToys, usualToys } from '../../content/namedToys.ts';
import { drawFidget, FIDGET_SIZE } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import type { Recipes } from '../Recipe.ts';

const SIDE = 300;
const codes = [...new Set([...Object.values(namedToys), ...usualToys])].join('|');

/** Looks over the edge of a notice. */
const guest = async (toy: string): Promise<Picture> =>
  still(SIDE, SIDE, nested(await drawFidget({ toy }), { x: 0, y: 0, scale: SIDE / FIDGET_SIZE }));

export const pageRecipes: Recipes = { [`pages/{${codes}}.png`]: guest };
