import { nested } from '../../../kit/nested.ts';
import type { Picture } from '../../../kit/Picture.ts';
import { MOLE_SIZE } from './drawMole.ts';
import { holeBack, holeFront } from './field.ts';

export const drawingOf = ({ frames }: Picture) => frames[0] ?? '';

/** Somebody in a hole; `x` is the middle, `y` the lower edge. */
export function inHole(who: string, x: number, y: number, width: number): string {
  const scale = width / holeBack.width;
  const size = width * 0.86;
  const place = { x: x - width / 2, y: y - holeBack.height * scale, scale };
  const stands = { x: x - size / 2, y: y - 90 * scale - size, scale: size / MOLE_SIZE };
  return `${nested(drawingOf(holeBack), place)}${nested(who, stands)}${nested(drawingOf(holeFront), place)}`;
}
