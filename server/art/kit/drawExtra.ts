import type { FidgetExtra } from '../../content/fidgets/FidgetDesign.ts';
import { EYES } from './eyes.ts';
import { FACE_PLACES } from './facePlaces.ts';
import { gradient } from './gradient.ts';
import { emojiToy } from './toys.ts';
import type { ToyShape } from './toyShape.ts';
import { BACKS, HEADS, NECKS, WAISTS, type WearPlace } from './wearPlaces.ts';

/** The toy that wears something. Its picture is a square with sides of `size` and the upper left corner at 0, 0. */
interface Wearer {
  /** Toys are emoji: the code point of this one. */
  toy: string;
  shape: ToyShape;
  size: number;
}

interface Drawn {
  behind: string;
  front: string;
}

/** What a fidget wears, a part behind it and a part before it. */
export const drawExtra = (extra: FidgetExtra, wearer: Wearer): Drawn => {
  const drawn = EXTRAS[extra](wearer);
  return typeof drawn === 'string' ? { behind: '', front: drawn } : drawn;
};

/** Draws something at a place of the toy: `draw` draws it round 0, 0, and gets the toy's width at that place. */
const at = ([x, y, width, turn = 0]: WearPlace, size: number, draw: (width: number) => string): string =>
  `<g transform="translate(${fixed(x * size)},${fixed(y * size)}) rotate(${turn})">${draw(width * size)}</g>`;

const fixed = (value: number) => Math.round(value * 10) / 10;

const headOf = ({ toy: code, shape }: Wearer): WearPlace =>
  HEADS[code] ?? [shape.headX, shape.top + 0.05, Math.min(0.62, Math.max(0.3, shape.headWidth * 0.8))];

const neckOf = ({ toy: code, shape }: Wearer): WearPlace =>
  NECKS[code] ?? [
    shape.middleX,
    shape.middleY + (shape.bottom - shape.middleY) * 0.56,
    Math.min(0.7, shape.middleWidth * 0.85),
  ];

const backOf = ({ toy: code, shape }: Wearer): WearPlace =>
  BACKS[code] ?? [shape.middleX, shape.middleY, shape.middleWidth];

const waistOf = ({ toy: code, shape }: Wearer): WearPlace =>
  WAISTS[code] ?? [shape.middleX, shape.bottom - 0.22, Math.min(0.8, shape.right - shape.left)];

/** Middle between the eyes and how wide glasses are there. */
function eyesOf({ toy: code, shape }: Wearer): WearPlace {
  const [left, right] = EYES[code] ?? [];
  if (left && right) return [(left[0] + right[0]) / 2, (left[1] + right[1]) / 2, (right[0] - left[0]) * 2.1];
  const [face] = FACE_PLACES[code] ?? [];
  return face ?? [shape.middleX, shape.middleY - 0.02, Math.min(0.62, shape.middleWidth * 0.8)];
}

interface Hat {
  code: string;
  /** The point of the hat's picture that rests on the head. */
  rest: readonly [x: number, y: number];
  /** The hat's width in widths of the head. */
  scale: number;
  lean?: number;
}

const hat =
  ({ code, rest: [x, y], scale, lean = 0 }: Hat) =>
  (wearer: Wearer) =>
    at(headOf(wearer), wearer.size, (width) => {
      const size = Math.max(76, width * scale);
      return `<g transform="rotate(${lean})">${emojiToy(code, (0.5 - x) * size, (0.5 - y) * size, { size })}</g>`;
    });

const onHead = (draw: (width: number) => string) => (wearer: Wearer) => at(headOf(wearer), wearer.size, draw);

/** Puts a drawing that is made for a head 100 wide on a head of any size. */
const shaped = (drawing: string) =>
  onHead((width) => `<g transform="scale(${fixed(width) / 100})">${drawing}</g>`);

const behindHead = (drawing: string) => (wearer: Wearer) => ({
  behind: shaped(drawing)(wearer),
  front: '',
});

/** A thing that floats at the upper right. */
const beside =
  (code: string, turn: number) =>
  ({ shape, size }: Wearer) =>
    emojiToy(code, shape.right * size + 6, Math.max(shape.top + 0.14, 0.16) * size, { size: 128, turn });

const bothSides = (half: string) => `${half}<g transform="scale(-1,1)">${half}</g>`;

const petal = (turn: number) =>
  `<ellipse transform="rotate(${turn}) translate(0,-24)" rx="13" ry="19" fill="${gradient('down', '#FFFFFF', '#F1E4FF')}" stroke="#D9C3F2" stroke-width="2"/>`;

const EXTRAS: Record<FidgetExtra, (wearer: Wearer) => string | Drawn> = {
  crown: hat({ code: '1f451', rest: [0.5, 0.84], scale: 0.98 }),
  bow: hat({ code: '1f380', rest: [0.5, 0.6], scale: 0.86, lean: 6 }),
  top_hat: hat({ code: '1f3a9', rest: [0.5, 0.8], scale: 1.12, lean: 5 }),
  straw_hat: hat({ code: '1f452', rest: [0.5, 0.74], scale: 1.25, lean: 3 }),
  cap: hat({ code: '1f9e2', rest: [0.5, 0.78], scale: 1.12, lean: -3 }),
  graduation: hat({ code: '1f393', rest: [0.48, 0.66], scale: 1.2, lean: 3 }),
  strawberry: hat({ code: '1f353', rest: [0.5, 0.9], scale: 0.72, lean: 8 }),
  cherry: hat({ code: '1f352', rest: [0.5, 0.9], scale: 0.8, lean: 4 }),
  chick: hat({ code: '1f425', rest: [0.5, 0.92], scale: 0.9 }),
  butterfly: hat({ code: '1f98b', rest: [0.5, 0.6], scale: 0.9, lean: 14 }),
  flower: shaped(
    `<g transform="translate(26,-2) rotate(10) scale(.92)">${[0, 60, 120, 180, 240, 300].map(petal).join('')}<circle r="13" fill="${gradient('glow', '#FFE36B', '#FF9F1C')}"/></g>`,
  ),
  sprout: shaped(
    `<path d="M0 8Q-3 -14 2 -34" fill="none" stroke="#4FA83A" stroke-width="9" stroke-linecap="round"/><path d="M1 -32Q-10 -66 -52 -58Q-46 -24 1 -32Z" fill="${gradient('across', '#C9F56B', '#58B83C')}"/><path d="M2 -32Q12 -74 60 -62Q52 -24 2 -32Z" fill="${gradient('across', '#D9FA86', '#49A838')}"/>`,
  ),
  party_hat: shaped(
    `<g transform="rotate(7)"><path d="M-42 4L0 -92L42 4Q0 22 -42 4Z" fill="${gradient('right', '#FFE14D', '#FF7AC0', '#8F7BFF')}"/><path d="M-32 -20Q0 -8 28 -30M-20 -50Q0 -40 18 -56" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".85"/><circle cy="-92" r="15" fill="${gradient('glow', '#FF9AC4', '#FF2E78')}"/></g>`,
  ),
  santa_hat: shaped(
    `<path d="M-50 0Q-40 -84 24 -78Q78 -70 78 -22Q58 -52 42 -42L52 0Z" fill="${gradient('down', '#FF5A6E', '#D81E3C')}"/><circle cx="78" cy="-16" r="17" fill="#fff"/><rect x="-62" y="-14" width="124" height="30" rx="15" fill="${gradient('down', '#FFFFFF', '#DDE4F5')}"/>`,
  ),
  witch_hat: shaped(
    `<g transform="rotate(-5)"><ellipse cy="2" rx="86" ry="19" fill="${gradient('down', '#5A34B0', '#2F1768')}"/><path d="M-46 -2Q-24 -58 0 -98Q20 -104 40 -82Q22 -82 28 -56L46 -2Q0 16 -46 -2Z" fill="${gradient('right', '#9A6CFF', '#4A2599')}"/><path d="M-45 -6Q0 11 45 -6L40 -26Q0 -11 -38 -26Z" fill="#FF9A2E"/><rect x="-11" y="-19" width="22" height="18" rx="4" fill="none" stroke="#FFE14D" stroke-width="5"/></g>`,
  ),
  night_cap: shaped(
    `<path d="M-50 0Q-44 -78 16 -74Q84 -64 92 12Q62 -34 40 -36L50 0Z" fill="${gradient('across', '#8FC2FF', '#5B62E8')}"/><path d="M-34 -42Q-4 -58 22 -40M6 -73Q38 -52 58 -44" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".65"/><circle cx="92" cy="18" r="15" fill="#FFE36B"/><rect x="-60" y="-13" width="120" height="27" rx="13" fill="${gradient('down', '#FFFFFF', '#D5DEFA')}"/>`,
  ),
  halo: shaped(
    `<ellipse cy="-26" rx="52" ry="14" fill="none" stroke="#F5A81C" stroke-width="12"/><ellipse cy="-28" rx="52" ry="14" fill="none" stroke="#FFF0A0" stroke-width="6"/>`,
  ),
  horns: behindHead(
    bothSides(
      `<path transform="translate(36,22)" d="M-20 6Q-2 -22 0 -62Q38 -32 22 14Z" fill="${gradient('down', '#FF7A6E', '#A01040')}"/>`,
    ),
  ),
  bunny_ears: behindHead(
    bothSides(
      `<g transform="translate(25,14) rotate(11)"><ellipse cy="-44" rx="21" ry="58" fill="${gradient('right', '#FFFFFF', '#F3DDEC')}" stroke="#EBBDD5" stroke-width="3"/><ellipse cy="-40" rx="10.5" ry="40" fill="#FFA3C8"/></g>`,
    ),
  ),
  cat_ears: behindHead(
    bothSides(
      `<g transform="translate(38,16) rotate(16)"><path d="M-27 14L0 -46L27 14Z" fill="#4A3A5E" stroke="#4A3A5E" stroke-width="12" stroke-linejoin="round"/><path d="M-12 8L0 -24L12 8Z" fill="#FF9AC4" stroke="#FF9AC4" stroke-width="6" stroke-linejoin="round"/></g>`,
    ),
  ),
  puppy_ears: shaped(
    bothSides(
      `<path transform="translate(46,6) rotate(-8)" d="M-14 -12Q22 -30 34 4Q46 52 20 68Q-2 70 -4 34Q-4 6 -14 -12Z" fill="${gradient('down', '#B9794A', '#7A431F')}"/>`,
    ),
  ),
  bear_ears: behindHead(
    bothSides(
      `<g transform="translate(44,6)"><circle r="25" fill="${gradient('down', '#C98A56', '#8E5528')}"/><circle cy="3" r="13" fill="#FFC7A0"/></g>`,
    ),
  ),
  headphones: (wearer) => {
    const { shape, size } = wearer;
    const [x, y] = eyesOf(wearer);
    const half = Math.min(0.52, Math.max(0.2, shape.middleWidth / 2)) * size;
    const rise = (y - shape.top) * size * 1.3;
    const band = `M${-half} 0C${-half} ${fixed(-rise)} ${half} ${fixed(-rise)} ${half} 0`;
    const cup = `<g transform="translate(${half},12)"><rect x="-20" y="-44" width="30" height="88" rx="15" fill="#5B3AA8"/><rect x="-6" y="-38" width="34" height="76" rx="17" fill="${gradient('across', '#FF9AD6', '#F0408F')}"/><rect x="4" y="-26" width="8" height="30" rx="4" fill="#fff" opacity=".6"/></g>`;
    return `<g transform="translate(${fixed(x * size)},${fixed(y * size)})"><g fill="none" stroke-linecap="round"><path d="${band}" stroke="#C2307A" stroke-width="25"/><path d="${band}" stroke="#FF86C4" stroke-width="18"/><path d="${band}" stroke="#fff" stroke-opacity=".55" stroke-width="5"/></g>${bothSides(cup)}</g>`;
  },
  sunglasses: (wearer) =>
    at(eyesOf(wearer), wearer.size, (width) =>
      emojiToy('1f576-fe0f', 0, 0, { size: Math.max(70, width * 1.12) }),
    ),
  ribbon_tie: (wearer) =>
    at(neckOf(wearer), wearer.size, (width) =>
      emojiToy('1f380', 0, 0, { size: Math.min(130, Math.max(84, width * 0.5)) }),
    ),
  angel_wings: (wearer) => ({
    behind: at(backOf(wearer), wearer.size, (width) => {
      const size = Math.min(170, Math.max(120, width * 0.6));
      return bothSides(
        emojiToy('1fabd', width / 2 + size * 0.16, -size * 0.3, { size, turn: -16, finish: 'pastel' }),
      );
    }),
    front: '',
  }),
  scarf: (wearer) =>
    at(neckOf(wearer), wearer.size, (width) => {
      const half = width / 2;
      const thick = Math.min(46, Math.max(26, width * 0.2));
      const sag = thick * 0.9;
      return `<path d="M${half * 0.3} ${thick * 0.3}l${thick * 0.5} ${thick * 2}l${thick} ${-thick * 0.3}l${-thick * 0.4} ${-thick * 2}z" fill="${gradient('down', '#D92B4B', '#B01638')}"/><path d="M${-half} 0Q0 ${sag} ${half} 0" fill="none" stroke="#C21F40" stroke-width="${thick + 5}" stroke-linecap="round"/><path d="M${-half} -2Q0 ${sag - 2} ${half} -2" fill="none" stroke="#FF5C74" stroke-width="${thick - 2}" stroke-linecap="round"/><path d="M${-half} -2Q0 ${sag - 2} ${half} -2" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="${thick - 2}" stroke-dasharray="7 ${thick * 0.8}"/>`;
    }),
  swim_ring: (wearer) => {
    const ring = (front: boolean) =>
      at(waistOf(wearer), wearer.size, (width) => {
        const [rx, ry] = [width * 0.56, width * 0.17];
        const thick = Math.min(74, Math.max(44, width * 0.2));
        const arc = `M${-rx} 0A${rx} ${ry} 0 0 ${front ? 0 : 1} ${rx} 0`;
        const stroke = (colour: string, wide: number, more = '') =>
          `<path d="${arc}" fill="none" stroke="${colour}" stroke-width="${wide}"${more}/>`;
        return `${stroke('#D93A66', thick + 5)}${stroke('#FFFFFF', thick)}${stroke('#FF5F88', thick, ` stroke-dasharray="${fixed(rx * 0.42)} ${fixed(rx * 0.42)}"`)}${front ? `<path transform="translate(0,${-thick * 0.26})" d="${arc}" fill="none" stroke="#fff" stroke-width="${thick * 0.15}" stroke-linecap="round" opacity=".7"/>` : ''}`;
      });
    return { behind: ring(false), front: ring(true) };
  },
  balloon: beside('1f388', 8),
  heart: beside('1f497', 14),
  star: beside('1f31f', 12),
  music: beside('1f3b5', 8),
};
