import { fidgetById } from '../../content/fidgets.ts';
import { drawTicket } from '../recipes/tickets.ts';
import { cube, popCoin } from './coins.ts';
import { drawFidget, FIDGET_SIZE } from './drawFidget.ts';
import { nested } from './nested.ts';

/** A fidget or a ticket by its number. */
export async function drawItem(itemId: number): Promise<string> {
  const design = fidgetById(itemId)?.design;
  return design ? drawFidget(design) : (drawTicket(String(itemId)) ?? '');
}

/** Something that can be won, drawn in the given size around a point. */
export async function prize(
  { cube: cubes, itemId }: { cube?: number; itemId?: number },
  x: number,
  y: number,
  size: number,
): Promise<string> {
  const place = { x: x - size / 2, y: y - size / 2 };
  if (itemId !== undefined) return nested(await drawItem(itemId), { ...place, scale: size / FIDGET_SIZE });
  return nested(cubes === undefined ? popCoin : cube, { ...place, scale: size / 200 });
}
