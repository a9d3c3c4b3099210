import { fidgetById } from '../../content/fidgets.ts';
import { cube, popCoin } from '../kit/coins.ts';
import { drawFidget, FIDGET_SIZE, type FidgetPose } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { drawTicket } from './tickets.ts';

/** A fidget or a ticket by its number, in a square of `FIDGET_SIZE`; nothing when nobody knows the number. */
export async function drawItem(itemId: number, pose?: FidgetPose): Promise<string> {
  const design = fidgetById(itemId)?.design;
  return design ? drawFidget(design, pose) : (drawTicket(itemId, pose?.squash) ?? '');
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
