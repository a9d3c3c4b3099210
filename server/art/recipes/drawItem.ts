import { fidgetById } from '../../content/fidgets/fidgets.ts';
import type { Rarity } from '../../content/fidgets/Fidget.ts';
import { cube, popCoin } from '../kit/coins.ts';
import type { FidgetPose } from '../../content/fidgets/FidgetDesign.ts';
import { drawFidget, FIDGET_SIZE } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { drawTicket } from './tickets.ts';

/** Light plays round the rarest. */
const GLINTS: Partial<Record<Rarity, FidgetPose['glints']>> = {
  LEGENDARY: 'gold',
  FAIRY: 'fairy',
  LIMITED: 'hearts',
};

/** A fidget or a ticket by its number, in a square of `FIDGET_SIZE`; nothing when nobody knows the number. */
export async function drawItem(itemId: number, pose?: FidgetPose): Promise<string> {
  const fidget = fidgetById(itemId);
  if (!fidget) return drawTicket(itemId, pose?.squash) ?? '';
  return drawFidget(fidget.design, { glints: GLINTS[fidget.rarity], ...pose });
}

/** POP, cubes or an item, in the given size around a point. */
export async function drawPrize(
  { cube: cubes, itemId }: { cube?: number; itemId?: number },
  x: number,
  y: number,
  size: number,
): Promise<string> {
  const place = { x: x - size / 2, y: y - size / 2 };
  if (itemId !== undefined) return nested(await drawItem(itemId), { ...place, scale: size / FIDGET_SIZE });
  return nested(cubes === undefined ? popCoin : cube, { ...place, scale: size / 200 });
}
