import type { FidgetFace } from '../../content/fidgets/FidgetDesign.ts';
import { faceOn } from './drawFace.ts';
import { gradient } from './gradient.ts';
import { PLATE_COLOURS, rays, sparkle, star, type PlateColour } from './shapes.ts';

interface PouchStyle {
  face: FidgetFace;
  colour?: PlateColour;
  /** Untied: light comes out of it. */
  isOpen?: boolean;
}

const BODY = 'M150 92C62 118 22 196 34 258C44 318 98 340 180 340S316 318 326 258C338 196 298 118 210 92Z';

/** A soft bag with a present in it. Its middle is at `x`, `y`. */
export function pouch(
  x: number,
  y: number,
  size: number,
  { face, colour = 'pink', isOpen = false }: PouchStyle,
): string {
  const [light, main, dark] = PLATE_COLOURS[colour];
  const collar = isOpen
    ? `<path d="M82 66Q180 20 278 66Q262 116 222 122H138Q98 116 82 66Z" fill="${light}" stroke="${dark}" stroke-width="7" stroke-linejoin="round"/><ellipse cx="180" cy="72" rx="84" ry="25" fill="${gradient('down', '#FFFDF0', '#FFD23F')}" stroke="${dark}" stroke-width="6"/>${star(146, 50, 50, '#FFE14D', '#FFB21F')}${star(216, 42, 40, '#FFE14D', '#FFB21F')}${sparkle(180, 18, 44)}`
    : `<path d="M112 30Q146 52 180 26Q214 52 248 30Q262 62 222 96H138Q98 62 112 30Z" fill="${gradient('down', light, main)}" stroke="${dark}" stroke-width="7" stroke-linejoin="round"/><rect x="118" y="84" width="124" height="26" rx="13" fill="${gradient('down', '#FFF3A0', '#FFB21F')}" stroke="#C76A00" stroke-width="5"/>`;
  return `<g transform="translate(${x - size / 2},${y - size / 2}) scale(${size / 360})">${isOpen ? rays(180, 84, 136, 12, '#FFF3A0') : ''}<path d="${BODY}" transform="translate(0,12)" fill="${dark}"/><path d="${BODY}" fill="${gradient('down', light, main)}"/>${collar}<path d="M84 170Q64 206 70 246" stroke="#fff" stroke-opacity=".6" stroke-width="16" fill="none" stroke-linecap="round"/>${faceOn(face, 180, 214, 170)}</g>`;
}
