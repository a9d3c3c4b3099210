import type { FidgetExtra } from '../FidgetDesign.ts';
import { shade } from './shade.ts';
import { toy } from './toys.ts';

/** Where the body is, in the fidget's own square. */
interface Body {
  head: { x: number; y: number };
  middle: { x: number; y: number };
  floor: number;
  width: number;
}

interface Drawn {
  behind: string;
  front: string;
}

/** What a fidget wears, a part behind it and a part before it. */
export function drawExtra(extra: FidgetExtra, body: Body): Drawn {
  const size = Math.min(190, Math.max(120, body.width * 0.5));
  const onHead = HATS[extra];
  if (onHead) {
    const [code, scale, rise, turn] = onHead;
    const half = (size * scale) / 2;
    const y = Math.max(half * 0.8, body.head.y - half * rise);
    return { behind: '', front: toy(code, body.head.x + turn, y, { size: size * scale, turn }) };
  }
  return (OTHERS[extra] ?? (() => ({ behind: '', front: '' })))(body, size);
}

/** Toy, size, how far it rises above the head, lean. */
const HATS: Partial<Record<FidgetExtra, readonly [code: string, scale: number, rise: number, turn: number]>> =
  {
    crown: ['1f451', 0.95, 0.35, 6],
    bow: ['1f380', 0.95, 0.05, 12],
    flower: ['1f33c', 0.7, 0.1, 14],
    sprout: ['1f331', 0.85, 0.55, 4],
    top_hat: ['1f3a9', 1, 0.5, 8],
    straw_hat: ['1f452', 1.15, 0.35, 4],
    cap: ['1f9e2', 1.05, 0.3, -4],
    graduation: ['1f393', 1.15, 0.35, 5],
    strawberry: ['1f353', 0.7, 0.4, 10],
    cherry: ['1f352', 0.75, 0.45, 6],
    chick: ['1f425', 0.75, 0.65, 0],
    butterfly: ['1f98b', 0.8, 0.1, 16],
  };

const beside =
  (code: string, turn: number) =>
  ({ head }: Body, size: number): Drawn => ({
    behind: '',
    front: toy(code, 400, Math.max(92, head.y + 30), { size: size * 0.86, turn }),
  });

const mirrored = (x: number, half: string) =>
  `<g transform="translate(${x},0)">${half}<g transform="scale(-1,1)">${half}</g></g>`;

const OTHERS: Partial<Record<FidgetExtra, (body: Body, size: number) => Drawn>> = {
  balloon: beside('1f388', 8),
  heart: beside('1f497', 14),
  star: beside('1f31f', 12),
  music: beside('1f3b5', 8),
  headphones: ({ head, width }) => ({
    behind: '',
    front: toy('1f3a7', head.x, head.y + width * 0.34, { size: width * 1.02 }),
  }),
  ribbon_tie: ({ middle, floor }, size) => ({
    behind: '',
    front: toy('1f380', middle.x, middle.y + (floor - middle.y) * 0.62, { size: size * 0.8 }),
  }),
  party_hat: ({ head }) => {
    const y = Math.max(118, head.y + 22);
    return {
      behind: '',
      front: `<g transform="translate(${head.x},${y}) rotate(8)"><path d="M-52 0L0 -108L52 0Q0 22 -52 0Z" fill="${shade('right', '#FFE14D', '#FF7AC0', '#8F7BFF')}"/><path d="M-36 -32L34 -38M-20 -66L22 -62" stroke="#fff" stroke-width="10" stroke-linecap="round" opacity=".8"/><circle cy="-110" r="16" fill="#FF4D8D"/><circle cx="-5" cy="-115" r="5" fill="#fff" opacity=".8"/></g>`,
    };
  },
  santa_hat: ({ head }) => {
    const y = Math.max(110, head.y + 24);
    return {
      behind: '',
      front: `<g transform="translate(${head.x},${y}) rotate(4)"><path d="M-66 0Q-50 -104 30 -96Q96 -84 92 -30Q70 -62 52 -50L66 0Z" fill="${shade('down', '#FF5A6E', '#D81E3C')}"/><circle cx="92" cy="-24" r="20" fill="#fff"/><rect x="-80" y="-16" width="160" height="36" rx="18" fill="${shade('down', '#FFFFFF', '#DDE4F5')}"/></g>`,
    };
  },
  witch_hat: ({ head }) => {
    const y = Math.max(124, head.y + 20);
    return {
      behind: '',
      front: `<g transform="translate(${head.x},${y}) rotate(-6)"><ellipse rx="104" ry="22" fill="#3B1E78"/><path d="M-56 -4Q-30 -70 0 -116Q24 -122 44 -96Q26 -96 34 -66L56 -4Q0 18 -56 -4Z" fill="${shade('right', '#8A5CF0', '#4A2599')}"/><path d="M-54 -10Q0 12 54 -10L48 -34Q0 -16 -46 -34Z" fill="#FF9A2E"/><rect x="-13" y="-25" width="26" height="22" rx="4" fill="none" stroke="#FFE14D" stroke-width="6"/></g>`,
    };
  },
  halo: ({ head }) => ({
    behind: '',
    front: `<ellipse cx="${head.x}" cy="${Math.max(34, head.y - 22)}" rx="74" ry="20" fill="none" stroke="#FFB81F" stroke-width="15"/><ellipse cx="${head.x}" cy="${Math.max(34, head.y - 22) - 2}" rx="74" ry="20" fill="none" stroke="#FFF0A0" stroke-width="8"/>`,
  }),
  horns: ({ head, width }) => ({
    behind: mirrored(
      head.x,
      `<path transform="translate(${width * 0.24},${head.y + 40})" d="M-26 6Q-2 -30 2 -76Q46 -40 26 12Z" fill="${shade('down', '#FF5A6E', '#A01040')}"/>`,
    ),
    front: '',
  }),
  bunny_ears: ({ head, width }) => ({
    behind: mirrored(
      head.x,
      `<g transform="translate(${width * 0.17},${Math.max(96, head.y + 34)}) rotate(10)"><ellipse cy="-36" rx="36" ry="84" fill="#FFF1F8" stroke="#F3C6DC" stroke-width="4"/><ellipse cy="-30" rx="18" ry="58" fill="#FFA9CB"/></g>`,
    ),
    front: '',
  }),
  cat_ears: ({ head, width }) => ({
    behind: mirrored(
      head.x,
      `<g transform="translate(${width * 0.27},${head.y + 46}) rotate(14)"><path d="M-46 14L0 -76L46 14Z" fill="#4A3A5E" stroke="#4A3A5E" stroke-width="16" stroke-linejoin="round"/><path d="M-22 6L0 -44L22 6Z" fill="#FF9AC4" stroke="#FF9AC4" stroke-width="8" stroke-linejoin="round"/></g>`,
    ),
    front: '',
  }),
  angel_wings: ({ middle, width }) => ({
    behind: mirrored(
      middle.x,
      `<path transform="translate(${width * 0.34},${middle.y})" d="M0 34Q-20 -60 60 -92Q104 -92 96 -50Q112 -30 88 -8Q96 14 66 24Q52 50 0 34Z" fill="${shade('across', '#FFFFFF', '#B9D2FF')}" stroke="#93B3F2" stroke-width="5"/>`,
    ),
    front: '',
  }),
  scarf: ({ middle, floor, width }) => {
    const y = middle.y + (floor - middle.y) * 0.5;
    const half = width * 0.42;
    return {
      behind: '',
      front: `<path d="M${middle.x + half * 0.3} ${y + 8}l34 92l40 -12l-30 -92z" fill="#D92B4B"/><path d="M${middle.x - half} ${y - 14}Q${middle.x} ${y + 42} ${middle.x + half} ${y - 14}" fill="none" stroke="${shade('down', '#FF6B7F', '#E0304F')}" stroke-width="44" stroke-linecap="round"/><path d="M${middle.x - half * 0.6} ${y - 16}l-8 36M${middle.x - half * 0.1} ${y - 8}v38M${middle.x + half * 0.5} ${y - 12}l8 36" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".75"/>`,
    };
  },
  swim_ring: ({ middle, floor, width }) => {
    const y = floor - 96;
    const half = width * 0.4;
    const ring = `M${middle.x - half} ${y}Q${middle.x} ${y + 84} ${middle.x + half} ${y}`;
    return {
      behind: '',
      front: `<path d="${ring}" fill="none" stroke="#E0406A" stroke-width="64" stroke-linecap="round"/><path d="${ring}" fill="none" stroke="#FFFFFF" stroke-width="56" stroke-linecap="round"/><path d="${ring}" fill="none" stroke="#FF6F91" stroke-width="56" stroke-dasharray="62 62"/><path d="M${middle.x - half} ${y - 12}Q${middle.x} ${y + 70} ${middle.x + half} ${y - 12}" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".6"/>`,
    };
  },
};
