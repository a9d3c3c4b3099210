import type { FidgetFinish } from '../../content/fidgets/FidgetDesign.ts';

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
  /** What it is made of: a golden crown, a cat of ice. */
  finish?: FidgetFinish;
  /** Without its own eyes, so that others can be drawn. */
  hasNoEyes?: boolean;
}

/** A toy whose middle is at `x`, `y`. `code` is the code point of its emoji, such as "1f437" for a pig. */
export function emojiToy(
  code: string,
  x: number,
  y: number,
  { size, turn, flip, squash = 0, opacity, filter, finish, hasNoEyes }: ToyStyle,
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
  // The drawing only names the toy's picture, which is put in when the drawing is painted.
  const name = [code, hasNoEyes ? 'blind' : '', finish ?? ''].filter(Boolean).join('.');
  return `<g transform="${place.trim()}"${looks}><image x="${fixed(-half)}" y="${fixed(-half)}" width="${fixed(size)}" height="${fixed(size)}" href="toy:${name}"/></g>`;
}

const fixed = (value: number) => Math.round(value * 1000) / 1000;
