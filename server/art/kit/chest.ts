import { nested } from './nested.ts';
import { gradient } from './gradient.ts';

/** The middle of each piece, and its size; the pieces in front come last. */
const PIECES = [
  [106, 112, 72],
  [194, 110, 72],
  [150, 92, 80],
  [128, 130, 66],
  [174, 130, 66],
] as const;

/** A chest that cannot close any more, in a square of 300. It is full of `piece`, a drawing in a square of 200. */
export const chest = (piece: string): string =>
  [
    `<path d="M48 128Q50 44 150 44T252 128L240 142H60Z" fill="${gradient('down', '#E59A4A', '#A4571C')}"/><path d="M62 122Q66 62 150 62T238 122Z" fill="#6B330F"/>`,
    ...PIECES.map(([x, y, size]) => nested(piece, { x: x - size / 2, y: y - size / 2, scale: size / 200 })),
    `<path d="M40 146H260L248 250Q246 262 232 262H68Q54 262 52 250Z" fill="${gradient('down', '#F0A95A', '#B4621F')}"/><path d="M50 196H250" stroke="#8A4513" stroke-width="4" opacity=".6"/>`,
    `<g fill="${gradient('down', '#FFF0A0', '#F2A71E')}"><rect x="32" y="138" width="236" height="26" rx="10"/><path d="M78 160H100L102 262H84ZM200 160H222L216 262H198Z"/><rect x="124" y="146" width="52" height="62" rx="16"/></g><circle cx="150" cy="172" r="9" fill="#8A4513"/><path d="M146 174H154L157 194H143Z" fill="#8A4513"/>`,
  ].join('');
