import { nested } from '../../../kit/nested.ts';
import type { Picture } from '../../../kit/Picture.ts';
import { MOLE_SIZE } from './drawMole.ts';
import { holeBack, holeFront } from './field.ts';

export const drawingOf = ({ frames }: Picture) => frames[0] ?? '';

/** Draws a character in a hole; `x` is the middle of the hole, `y` its lower edge. */
export function inHole(character: string, x: number, y: number, width: number): string {
  const scale = width / holeBack.width;
  const size = width * 0.86;
  const holePlace = { x: x - width / 2, y: y - holeBack.height * scale, scale };
  const characterPlace = { x: x - size / 2, y: y - 90 * scale - size, scale: size / MOLE_SIZE };
  return `${nested(drawingOf(holeBack), holePlace)}${nested(character, characterPlace)}${nested(drawingOf(holeFront), holePlace)}`;
}
