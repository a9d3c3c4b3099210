import { cube, popCoin } from '../kit/coins.ts';
import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { shade } from '../kit/shade.ts';
import { plate, PLATES, rays, sparkle, star, twinkles } from '../kit/shapes.ts';
import { title } from '../kit/title.ts';
import { toy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

const SIDE = 360;

const coin = (x: number, y: number, size: number, turn = 0) => pile(popCoin, x, y, size, turn);
const block = (x: number, y: number, size: number, turn = 0) => pile(cube, x, y, size, turn);
const pile = (drawing: string, x: number, y: number, size: number, turn: number) =>
  `<g transform="translate(${x},${y}) rotate(${turn}) scale(${size / 200}) translate(-100,-100)">${drawing}</g>`;

type Place = readonly [x: number, y: number, size: number, turn?: number];

/** Heaps of coins or cubes, from a handful to more than one can carry. */
const HEAPS: readonly (readonly Place[])[] = [
  [
    [120, 205, 150, -10],
    [236, 195, 170, 8],
  ],
  [
    [180, 120, 130],
    [104, 222, 150, -8],
    [256, 222, 150, 8],
    [180, 250, 150],
  ],
  [
    [180, 84, 116],
    [112, 160, 124, -8],
    [248, 160, 124, 8],
    [70, 252, 126, -6],
    [180, 232, 136],
    [290, 252, 126, 6],
  ],
];

const heapOf = (draw: typeof coin, amount: number): string => {
  const places =
    HEAPS[amount >= 5000 || (draw === block && amount >= 1000) ? 2 : amount >= 500 ? 1 : 0] ?? [];
  return places.map((place) => draw(...place)).join('');
};

const glow = `<circle cx="180" cy="180" r="176" fill="${shade('glow', '#FFFFFF', '#FFE9F6AA', '#FFD3EC00')}"/>`;

const shine = sparkle(54, 70, 54, '#FFE14D') + sparkle(314, 100, 38) + sparkle(300, 320, 40, '#FFE14D');

const cubes = (amount: string): Picture =>
  amount === '3000'
    ? still(
        SIDE,
        SIDE,
        glow,
        toy('1f6d2', 180, 190, { size: 320 }),
        nested(heapOf(block, 3000), { x: 74, y: -8, scale: 0.74 }),
        shine,
      )
    : still(SIDE, SIDE, glow, heapOf(block, Number(amount)), shine);
const pops = (amount: number, behind = ''): Picture =>
  still(
    SIDE,
    SIDE,
    glow,
    behind,
    behind ? nested(heapOf(coin, amount), { x: 62, y: 120, scale: 0.66 }) : heapOf(coin, amount),
    shine,
  );

const promo = still(
  SIDE,
  SIDE,
  rays(180, 180, 200, 12, '#FFD23F66'),
  toy('1f381', 180, 205, { size: 290 }),
  block(84, 100, 110, -14),
  coin(276, 96, 116, 12),
  shine,
);

/** What the POP packs come in, by their number. */
const WRAPS: Readonly<Record<string, readonly [amount: number, wrap?: string]>> = {
  1: [100],
  2: [600, '1f45c'],
  3: [5000, '1f4e6'],
  4: [20_000, '1f69a'],
};

function popPack(id: string): Picture {
  const [amount, wrap] = WRAPS[id] ?? WRAPS[2] ?? [500];
  return pops(amount, wrap ? toy(wrap, 180, 150, { size: 290 }) : '');
}

const PACK_SKIES = [
  ['#FFC3E2', '#FF7FB8'],
  ['#BFE8FF', '#6BB8FF'],
  ['#FFE9A8', '#FFB54D'],
  ['#C9F5CF', '#62CE8E'],
  ['#DDD0FF', '#9C7BF5'],
  ['#FFD0C4', '#FF7F7F'],
] as const;

const NEWS: Readonly<Record<string, readonly [string, string, string]>> = {
  1: ['1f430', '1f451', '1f339'],
  2: ['1f437', '1f4ac', '1f496'],
  3: ['1f5c4-fe0f', '1f9f8', '2728'],
  4: ['1f4b0', '26a1', '23f0'],
};

function news(id: string): Picture {
  const [main, second, third] = NEWS[id] ?? ['1f381', '1f389', '2728'];
  const [light, colour] = PACK_SKIES[Number(id) % PACK_SKIES.length] ?? PACK_SKIES[0];
  return still(
    SIDE,
    SIDE,
    `<rect width="360" height="360" rx="48" fill="${shade('down', light, colour)}"/>`,
    rays(180, 200, 270, 14, '#FFFFFF38'),
    toy(main, 170, 208, { size: 260 }),
    toy(second, 286, 84, { size: 116, turn: 12 }),
    toy(third, 70, 84, { size: 92, turn: -10 }),
    sparkle(310, 300, 46),
  );
}

/** The sky of a creator's interview, and what lies on the desk from left to right. */
const DESKS: Readonly<Record<string, readonly [sky: readonly string[], things: readonly string[]]>> = {
  101: [
    ['#4B2BA8', '#8E55E8', '#FF8CC8'],
    ['1f319', '1f9f8', '1f3a8'],
  ],
  102: [
    ['#FF9A2E', '#FFC94D', '#FF8A7A'],
    ['1f435', '1f58d-fe0f', '1f98a'],
  ],
  103: [
    ['#FF7FB8', '#FFB3CC', '#FFD9A8'],
    ['1f351', '1f9f6', '1f430'],
  ],
  104: [
    ['#3E9BE8', '#7CC8FF', '#D5F0FF'],
    ['1f95b', '1f43c', '1f425'],
  ],
  113: [
    ['#1E9A6A', '#62CE8E', '#D9FFC2'],
    ['1f438', '1f438', '1f43b'],
  ],
};

function interview(uid: string): Picture {
  const [sky, things] = DESKS[uid] ?? DESKS[101] ?? [['#4B2BA8', '#8E55E8'], []];
  return still(
    1080,
    360,
    `<rect width="1080" height="360" fill="${shade('right', ...sky)}"/>`,
    twinkles(1080, 360, 50),
    `<ellipse cx="540" cy="372" rx="640" ry="84" fill="#FFFFFF" opacity=".28"/>`,
    // The play button covers the middle.
    ...things.map((thing, i) =>
      toy(thing, [180, 350, 760][i] ?? 0, 196, { size: [250, 170, 220][i] ?? 0, turn: i * 6 - 6 }),
    ),
    toy('1f399-fe0f', 950, 190, { size: 200, turn: 12 }),
  );
}

/** The full-screen offer. Its pictures carry their words, in a way that both editions can read. */
const promoText = still(
  780,
  1200,
  toy('1f381', 390, 560, { size: 640 }),
  title('SPECIAL', 390, 150, { size: 150, colours: ['#FFF3A0', '#FFB52E'], edge: '#B03A1E', rim: '#FFFFFF' }),
  title('GIFT BOX', 390, 290, {
    size: 130,
    colours: ['#FF9AD8', '#FF3D9E'],
    edge: '#6A22C4',
    rim: '#FFFFFF',
  }),
  block(220, 960, 220, -8),
  title('x200', 300, 1120, { size: 92, edge: '#2A4BC8' }),
  coin(560, 960, 220, 8),
  title('x3000', 590, 1120, { size: 92, edge: '#B05A00' }),
  sparkle(90, 420, 100, '#FFE14D'),
  sparkle(700, 480, 80, '#8FF0FF'),
);

/** The striped roof of a market stall, as wide as the phone. */
function awning(): Picture {
  const width = 117;
  const cloth = Array.from({ length: 10 }, (_, at) => {
    const [light, main] = at % 2 ? ['#FFFFFF', '#FFE6F4'] : ['#FF9BD2', '#FF54AF'];
    const shape = `M${at * width} 0H${(at + 1) * width}V34A${width / 2} 52 0 0 1 ${at * width} 34Z`;
    return `<path d="${shape}" fill="#6A1B6E" opacity=".16" transform="translate(0,8)"/><path d="${shape}" fill="${shade('down', light, main)}"/>`;
  });
  return still(1170, 96, ...cloth);
}

export const shopRecipes: Recipes = {
  'shop/awning.png': awning,
  'products/cube_{}.png': cubes,
  'products/pop_{}.png': (amount) => pops(Number(amount)),
  'products/promo_{}.png': () => promo,
  'pops/{}.png': popPack,
  'rewards/pop.png': () => still(200, 200, popCoin),
  'rewards/cube.png': () => still(200, 200, cube),
  'notices/{}.png': news,
  'creators/{}_banner.png': interview,
  'promo/BG.png': () =>
    still(
      780,
      1688,
      `<rect width="780" height="1688" fill="${shade('down', '#FF8CD0', '#A45BF0', '#4B2BA8')}"/>`,
      rays(390, 760, 1500, 16, '#FFFFFF22'),
      twinkles(780, 1688, 70),
    ),
  'promo/text.png': () => promoText,
  'promo/purchase.png': () =>
    still(
      700,
      280,
      plate(10, 10, 680, 260, { colours: PLATES.yellow }),
      block(190, 130, 130),
      title('GET!', 430, 178, { size: 140, edge: '#B05A00' }),
    ),
  'promo/close.png': () =>
    still(
      120,
      120,
      plate(6, 6, 108, 108, { colours: PLATES.pink }),
      '<path d="M42 38L78 74M78 38L42 74" stroke="#fff" stroke-width="14" stroke-linecap="round"/>',
    ),
  'fidget_index/fidget_index_button_1.png': () =>
    still(160, 160, toy('1f4d6', 80, 84, { size: 150 }), star(122, 36, 52, '#FFD23F', '#FFB21F')),
  'custom/20230201/youtube_logo.png': () =>
    still(
      200,
      200,
      '<circle cx="100" cy="104" r="88" fill="#8A1230"/><circle cx="100" cy="96" r="88" fill="#F5405A"/><path d="M78 58L138 96L78 134Z" fill="#fff" stroke="#fff" stroke-width="12" stroke-linejoin="round"/>',
    ),
  'game_assets/sale_icon_2.png': () =>
    still(
      200,
      200,
      star(100, 104, 205, '#FF3D6E', '#FFD23F'),
      title('SALE', 100, 122, { size: 54, edge: '#A01040' }),
    ),
};
