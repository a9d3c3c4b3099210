import { mix } from './mix.ts';
import { gradient } from './gradient.ts';
import { PLATE_COLOURS, rays, sparkle, star, type PlateColour } from './shapes.ts';

/** A box with a ribbon, closed, or open with light coming out. Its middle is at `x`, `y`. */
export function presentBox(x: number, y: number, size: number, colour: PlateColour, isOpen = false): string {
  const [light, main, dark] = PLATE_COLOURS[colour];
  const gold = gradient('down', '#FFF3A0', '#FFB21F');
  const body = `<rect x="46" y="160" width="268" height="172" rx="26" fill="${dark}"/><rect x="46" y="152" width="268" height="168" rx="26" fill="${gradient('right', main, light, main, mix(main, dark, 0.4))}"/><rect x="156" y="152" width="48" height="168" fill="${gold}"/>`;
  const lid = `<rect x="28" y="110" width="304" height="72" rx="24" fill="${dark}"/><rect x="28" y="102" width="304" height="68" rx="24" fill="${gradient('down', light, main)}"/><rect x="156" y="102" width="48" height="68" fill="${gold}"/><rect x="46" y="112" width="96" height="11" rx="5" fill="#fff" opacity=".6"/>`;
  const bow = `<g fill="${gold}" stroke="#C76A00" stroke-width="7" stroke-linejoin="round"><path d="M180 100C150 30 78 22 76 62C74 100 140 108 180 100Z"/><path d="M180 100C210 30 282 22 284 62C286 100 220 108 180 100Z"/><circle cx="180" cy="92" r="20"/></g>`;
  const glow = isOpen ? rays(180, 150, 146, 14, '#FFF3A0') : '';
  const top = isOpen
    ? `<ellipse cx="180" cy="156" rx="132" ry="26" fill="${gradient('down', '#FFFDF0', '#FFD23F')}" stroke="${dark}" stroke-width="6"/>${star(124, 96, 58, '#FFE14D', '#FFB21F')}${star(234, 84, 48, '#FFE14D', '#FFB21F')}${sparkle(180, 62, 62)}`
    : lid + bow;
  return `<g transform="translate(${x - size / 2},${y - size / 2}) scale(${size / 360})">${glow}${body}${top}</g>`;
}
