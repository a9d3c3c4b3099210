import sharp from 'sharp';
import { completeSvg } from './paint.ts';

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const PIXELS = 240;

/** The box round the solid parts of a drawing, including what sticks out by up to `margin` on any side. */
export async function measured(drawing: string, size: number, margin: number): Promise<Box> {
  const side = size + margin * 2;
  // Puts in a small picture of each toy, without its finish: the outline is the same, and painting takes a third of the time.
  const outline = drawing.replace(/href="toy:([0-9a-f-]+)[\w.]*"/g, 'href="toy:$1.small"');
  const svg = await completeSvg(
    `<g transform="translate(${margin},${margin})">${outline}</g>`,
    { width: side, height: side, frames: [] },
    PIXELS,
  );
  const alpha = await sharp(svg).ensureAlpha().extractChannel('alpha').raw().toBuffer();
  let [left, top, right, bottom] = [PIXELS, PIXELS, 0, 0];
  for (let y = 0; y < PIXELS; y++) {
    for (let x = 0; x < PIXELS; x++) {
      if ((alpha[y * PIXELS + x] ?? 0) < 50) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y + 1);
    }
  }
  if (right <= left) return { left: 0, top: 0, right: size, bottom: size };
  const place = (pixel: number) => (pixel * side) / PIXELS - margin;
  return { left: place(left), top: place(top), right: place(right), bottom: place(bottom) };
}
