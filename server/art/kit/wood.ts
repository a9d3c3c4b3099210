import { mix } from './mix.ts';
import { gradient } from './gradient.ts';

/** Light, main and dark colour of the wood. */
export const WOODS = {
  honey: ['#FFE0A8', '#E8A95C', '#A8662B'],
  oak: ['#F2C48D', '#C98A4E', '#7E4A22'],
  pink: ['#FFD9E8', '#FF9FC2', '#C2537F'],
  mint: ['#D5F7E6', '#86D9B4', '#3B9470'],
  white: ['#FFFFFF', '#E9E4F5', '#ACA0CC'],
  night: ['#A99BF0', '#6A58C4', '#372A80'],
} as const satisfies Record<string, readonly [string, string, string]>;

/** One of the woods, or a light, a main and a dark colour of your own. */
export type Wood = keyof typeof WOODS | readonly [string, string, string];

export const coloursOf = (wood: Wood) => (typeof wood === 'string' ? WOODS[wood] : wood);

/** A board seen from the front, with its grain and a thick lower edge. */
export function plank(x: number, y: number, width: number, height: number, wood: Wood = 'honey'): string {
  const [light, main, dark] = coloursOf(wood);
  const edge = height * 0.2;
  const face = height - edge;
  const round = Math.min(height * 0.26, 18);
  const grain = Array.from({ length: Math.max(2, Math.round(width / height / 1.6)) }, (_, i) => {
    const from = x + width * ((i * 0.618 + 0.08) % 0.82);
    const at = y + face * (0.32 + ((i * 0.37) % 0.5));
    const length = Math.min(width * 0.16, height * 1.4);
    return `M${from.toFixed(1)} ${at.toFixed(1)}q${(length / 2).toFixed(1)} ${(face * 0.07).toFixed(1)} ${length.toFixed(1)} 0`;
  }).join('');
  return `<rect x="${x}" y="${y + edge}" width="${width}" height="${face}" rx="${round}" fill="${dark}"/><rect x="${x}" y="${y}" width="${width}" height="${face}" rx="${round}" fill="${gradient('down', light, main)}"/><path d="${grain}" fill="none" stroke="${mix(main, dark, 0.5)}" stroke-width="${Math.max(1.5, face * 0.06)}" stroke-linecap="round" opacity=".45"/><rect x="${x + round}" y="${y + face * 0.09}" width="${width - round * 2}" height="${face * 0.1}" rx="${face * 0.05}" fill="#fff" opacity=".5"/>`;
}

/** A wall shelf: a board on two brackets, with a soft shadow below it. Things on it have their lower edge at `y`. */
export function wallShelf(x: number, y: number, width: number, wood: Wood = 'honey'): string {
  const [, main, dark] = coloursOf(wood);
  const thick = Math.max(12, width * 0.06);
  const bracket = (at: number) =>
    `<path d="M${at} ${y + thick * 0.6}h${thick * 0.9}v${thick * 1.1}q0 ${thick * 0.9} ${-thick * 0.45} ${thick * 0.9}t${-thick * 0.45} ${-thick * 0.9}Z" fill="${mix(main, dark, 0.55)}"/>`;
  return `<ellipse cx="${x + width / 2}" cy="${y + thick * 1.7}" rx="${width * 0.48}" ry="${thick * 0.8}" fill="${gradient('glow', '#3B1D6E44', '#3B1D6E00')}"/>${bracket(x + width * 0.12)}${bracket(x + width * 0.88 - thick * 0.9)}${plank(x, y, width, thick, wood)}`;
}

/** A bookcase without doors. `floors` says for each board, from the top, at which `y` the things on it stand. */
export function bookcase(
  x: number,
  y: number,
  width: number,
  height: number,
  { rows = 3, wood = 'honey' as Wood } = {},
): { drawing: string; floors: number[]; rowHeight: number } {
  const [light, main, dark] = coloursOf(wood);
  const side = Math.max(10, width * 0.045);
  const rowHeight = (height - side * 2) / rows;
  const floors = Array.from({ length: rows }, (_, row) => y + side + rowHeight * (row + 1) - side * 0.9);
  const back = floors
    .map(
      (floor) =>
        `<rect x="${x + side}" y="${floor - rowHeight + side * 0.9}" width="${width - side * 2}" height="${rowHeight}" fill="${gradient('down', mix(main, dark, 0.55), mix(light, main, 0.6))}"/>${plank(x + side * 0.7, floor, width - side * 1.4, side * 1.1, wood)}`,
    )
    .join('');
  const drawing = `<rect x="${x}" y="${y + side * 0.5}" width="${width}" height="${height}" rx="${side * 1.3}" fill="${dark}"/><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${side * 1.3}" fill="${gradient('down', light, main)}"/>${back}`;
  return { drawing, floors, rowHeight };
}
