import { mix } from './mix.ts';
import { gradient } from './gradient.ts';
import { PLATE_COLOURS, type PlateColour } from './shapes.ts';
import { title } from './title.ts';

const box = (x: number, y: number, width: number, height: number, radius: number) =>
  `x="${x}" y="${y}" width="${width}" height="${height}" rx="${Math.min(radius, width / 2, height / 2)}"`;

/** A soft board for words and things: white inside, with a coloured rim and a thick lower edge. */
export function panel(
  x: number,
  y: number,
  width: number,
  height: number,
  { colour = 'violet', radius = 36 }: { colour?: PlateColour; radius?: number } = {},
): string {
  const [light, main, dark] = PLATE_COLOURS[colour];
  const rim = Math.max(6, Math.min(width, height) * 0.035);
  const edge = rim * 0.9;
  return `<rect ${box(x, y + edge, width, height - edge, radius)} fill="${dark}"/><rect ${box(x, y, width, height - edge, radius)} fill="${gradient('down', light, main)}"/><rect ${box(x + rim, y + rim, width - rim * 2, height - edge - rim * 2, radius - rim * 0.7)} fill="${gradient('down', '#FFFFFF', mix(light, '#FFFFFF', 0.82))}"/>`;
}

/** A ribbon with folded ends and words on it: the head of a panel, the name of a prize. Its middle is at `x`, `y`. */
export function ribbon(
  words: string,
  x: number,
  y: number,
  { width, height = width * 0.2, colour = 'pink' }: { width: number; height?: number; colour?: PlateColour },
): string {
  const [light, main, dark] = PLATE_COLOURS[colour];
  const half = width / 2;
  const top = -height / 2;
  const tail = height * 0.95;
  const end = (side: number) =>
    `<g transform="scale(${side},1)"><path d="M${-half + tail * 0.62} ${top + height * 0.24}H${-half - tail * 0.34}L${-half} ${top + height * 0.74}L${-half - tail * 0.34} ${top + height * 1.24}H${-half + tail * 0.62}Z" fill="${mix(main, dark, 0.5)}"/><path d="M${-half + tail * 0.3} ${top + height}L${-half + tail * 0.62} ${top + height * 1.24}V${top + height}Z" fill="${mix(dark, '#200030', 0.35)}"/></g>`;
  return `<g transform="translate(${x},${y}) scale(.92,1)">${end(1)}${end(-1)}<rect ${box(-half + tail * 0.3, top, width - tail * 0.6, height, height * 0.12)} fill="${gradient('down', light, main)}"/><rect ${box(-half + tail * 0.3 + 8, top + height * 0.07, width - tail * 0.6 - 16, height * 0.16, height)} fill="#fff" opacity=".35"/></g>${title(words, x, y + height * 0.22, { size: height * 0.62, edge: dark, maxWidth: width * 0.7 })}`;
}

/** A scalloped medal with a word or a number: "NEW", "1", "x2". Its middle is at `x`, `y`. */
export function badge(
  words: string,
  x: number,
  y: number,
  { size, colour = 'yellow', turn = 0 }: { size: number; colour?: PlateColour; turn?: number },
): string {
  const [light, main, dark] = PLATE_COLOURS[colour];
  const r = size / 2;
  const scallops = (radius: number, fill: string) => {
    const count = 12;
    const bump = (radius * Math.PI) / count;
    const around = Array.from({ length: count }, (_, i) => {
      const angle = (i * 2 * Math.PI) / count;
      return `<circle cx="${((radius - bump) * Math.cos(angle)).toFixed(1)}" cy="${((radius - bump) * Math.sin(angle)).toFixed(1)}" r="${(bump * 1.06).toFixed(1)}"/>`;
    });
    return `<g fill="${fill}"><circle r="${(radius - bump).toFixed(1)}"/>${around.join('')}</g>`;
  };
  return `<g transform="translate(${x},${y}) rotate(${turn})"><g transform="translate(0,${r * 0.05})">${scallops(r * 0.95, dark)}</g><g transform="translate(0,${-r * 0.03})">${scallops(r * 0.95, main)}</g><circle cy="${-r * 0.03}" r="${r * 0.66}" fill="${gradient('down', light, main)}" stroke="#fff" stroke-opacity=".75" stroke-width="${r * 0.07}"/>${title(words, 0, size * 0.11, { size: size * 0.36, edge: dark, maxWidth: size * 0.58 })}</g>`;
}

/** A balloon for what somebody says; its tail points to `tail`, measured from the balloon's left and top. */
export function speechBubble(
  x: number,
  y: number,
  width: number,
  height: number,
  { tail = [width * 0.25, height * 1.25] as const, fill = '#FFFFFF', edge = '#C7B4F5' } = {},
): string {
  const [toX, toY] = tail;
  const foot = Math.min(width * 0.72, Math.max(width * 0.28, toX));
  const line = Math.max(3, height * 0.03);
  const shape = `<rect width="${width}" height="${height}" rx="${height * 0.36}"/><path d="M${foot - height * 0.13} ${height * 0.9}L${toX} ${toY}L${foot + height * 0.16} ${height * 0.9}Z"/>`;
  return `<g transform="translate(${x},${y})"><g fill="${edge}" stroke="${edge}" stroke-width="${line * 2}" stroke-linejoin="round">${shape}</g><g fill="${fill}">${shape}</g></g>`;
}
