import type { FidgetDesign } from '../FidgetDesign.ts';
import { drawFidget, FIDGET_SIZE, type FidgetPose } from '../kit/drawFidget.ts';
import { still, type Picture } from '../kit/Picture.ts';
import type { Recipes } from '../Recipe.ts';

/** What a tap does, one picture after the other. */
const MOTIONS: readonly FidgetPose[] = [
  { squash: 0.26 },
  { squash: -0.1, burst: 'stars' },
  { squash: 0.12, turn: -12, burst: 'hearts' },
  { squash: 0.12, turn: 12, burst: 'drops' },
];

const TOYS = ['1f437', '1f438', '1f9f8', '1f425', '1f433', '1f419', '1f430', '1f43c', '1f42e', '1f98a'];

/** A fidget that the catalogue does not know still gets a look, always the same one. */
const designOf = (id: string): FidgetDesign => ({
  toy: TOYS[Number(id) % TOYS.length] ?? '1f9f8',
  hue: (Number(id) * 60) % 360,
});

const fidget = async (id: string, pose?: FidgetPose): Promise<Picture> =>
  still(FIDGET_SIZE, FIDGET_SIZE, await drawFidget(designOf(id), pose));

export const fidgetRecipes: Recipes = {
  'fidgets/{}.png': (id) => fidget(id),
  'fidgets/{}_pressed.png': (id) => fidget(id, MOTIONS[0]),
  'fidgets/{}_motion{1|2|3|4}.png': (id, step) => fidget(id, MOTIONS[Number(step) - 1]),
};
