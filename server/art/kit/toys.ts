import { createRequire } from 'node:module';
import path from 'node:path';
import sharp from 'sharp';

const folder = path.join(
  path.dirname(createRequire(import.meta.url).resolve('@lobehub/fluent-emoji-3d/package.json')),
  'assets',
);

export interface ToyStyle {
  size: number;
  /** Degrees, clockwise. */
  turn?: number;
  /** Looks the other way. */
  flip?: boolean;
  /** Pressed flat by this share of its height; it grows wider and stays on the ground. */
  squash?: number;
  opacity?: number;
  /** Name of a filter that the drawing defines itself. */
  filter?: string;
}

/** A toy whose middle is at `x`, `y`. */
export function toy(
  code: string,
  x: number,
  y: number,
  { size, turn, flip, squash = 0, opacity, filter }: ToyStyle,
) {
  const wide = (1 + squash * 0.6) * (flip ? -1 : 1);
  const tall = 1 - squash;
  const half = size / 2;
  const place = [
    `translate(${fixed(x)},${fixed(y)})`,
    turn ? `rotate(${fixed(turn)})` : '',
    squash || flip ? `translate(0,${fixed(half * squash)}) scale(${fixed(wide)},${fixed(tall)})` : '',
  ].join(' ');
  const looks = `${opacity === undefined ? '' : ` opacity="${fixed(opacity)}"`}${filter ? ` filter="url(#${filter})"` : ''}`;
  return `<g transform="${place.trim()}"${looks}><image x="${fixed(-half)}" y="${fixed(-half)}" width="${fixed(size)}" height="${fixed(size)}" href="toy:${code}"/></g>`;
}

const fixed = (value: number) => Math.round(value * 1000) / 1000;

const loaded = new Map<string, Promise<string>>();
const KEPT_TOYS = 160;

/** The toy as a data address. Toys drawn lately are kept, a hundred kilobytes each. */
export function toyData(code: string): Promise<string> {
  const known = loaded.get(code);
  if (known) {
    loaded.delete(code);
    loaded.set(code, known);
    return known;
  }
  const data = sharp(toyFile(code))
    .png({ compressionLevel: 1 })
    .toBuffer()
    .then((png) => `data:image/png;base64,${png.toString('base64')}`);
  loaded.set(code, data);
  data.catch(() => loaded.delete(code));
  const oldest = loaded.keys().next().value;
  if (loaded.size > KEPT_TOYS && oldest !== undefined) loaded.delete(oldest);
  return data;
}

/** Where the picture of a toy lies. */
export function toyFile(code: string): string {
  if (!/^[0-9a-f]{2,6}(-[0-9a-f]{2,6})*$/.test(code)) throw new Error(`No toy is called ${code}`);
  return path.join(folder, `${code}.webp`);
}

export interface ToyShape {
  /** Shares of the square, 0 to 1, that the toy really fills. */
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** Middle of the highest part: where a hat sits. */
  headX: number;
  /** Middle of the whole body: where a face goes. */
  middleX: number;
  middleY: number;
}

const shapes = new Map<string, Promise<ToyShape>>();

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
  const { data } = await sharp(toyFile(code))
    .resize(side, side)
    .ensureAlpha()
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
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
  let [headSum, headCount] = [0, 0];
  for (let y = top; y < top + (bottom - top) * 0.12; y++) {
    for (let x = left; x < right; x++) {
      if (!solid(x, y)) continue;
      headSum += x + 0.5;
      headCount++;
    }
  }
  return {
    left: left / side,
    right: right / side,
    top: top / side,
    bottom: bottom / side,
    headX: headSum / (headCount || 1) / side,
    middleX: sumX / (count || 1) / side,
    middleY: sumY / (count || 1) / side,
  };
}
