import sharp from 'sharp';
import { emojiFile } from './emojiFile.ts';

/** Where the square picture of a toy is not transparent. All values are shares of the picture's side, from 0 to 1. */
export interface ToyShape {
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** Middle of the highest part and how wide the toy is a little below it: where a hat sits. */
  headX: number;
  headWidth: number;
  /** Middle of the whole body and how wide it is there: where a face goes. */
  middleX: number;
  middleY: number;
  middleWidth: number;
}

const shapes = new Map<string, Promise<ToyShape>>();

/** `code` is the code point of the emoji that serves as the toy's picture. */
export function toyShape(code: string): Promise<ToyShape> {
  let shape = shapes.get(code);
  if (!shape) {
    shape = measure(code);
    shapes.set(code, shape);
    shape.catch(() => shapes.delete(code));
  }
  return shape;
}

async function measure(code: string): Promise<ToyShape> {
  const side = 64;
  const data = await sharp(emojiFile(code))
    .resize(side, side)
    .ensureAlpha()
    .extractChannel('alpha')
    .raw()
    .toBuffer();
  let [left, right, top, bottom, sumX, sumY, count] = [side, 0, side, 0, 0, 0, 0];
  const solid = (x: number, y: number) => (data[y * side + x] ?? 0) > 110;
  for (let y = 0; y < side; y++) {
    for (let x = 0; x < side; x++) {
      if (!solid(x, y)) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y + 1);
      sumX += x + 0.5;
      sumY += y + 0.5;
      count++;
    }
  }
  const middleX = sumX / (count || 1);
  const middleY = sumY / (count || 1);
  const height = bottom - top;
  /** Mean place and width of the solid part between two heights. */
  const band = (from: number, to: number) => {
    let [sum, found, rows] = [0, 0, 0];
    for (let y = Math.floor(from); y < to; y++) {
      rows++;
      for (let x = left; x < right; x++) {
        if (!solid(x, y)) continue;
        sum += x + 0.5;
        found++;
      }
    }
    return { x: sum / (found || 1), width: found / (rows || 1) };
  };
  const share = (value: number) => value / side;
  return {
    left: share(left),
    right: share(right),
    top: share(top),
    bottom: share(bottom),
    headX: share(band(top, top + height * 0.12).x),
    headWidth: share(band(top + height * 0.12, top + height * 0.3).width),
    middleX: share(middleX),
    middleY: share(middleY),
    middleWidth: share(band(middleY - height * 0.06, middleY + height * 0.06).width),
  };
}
