import { still } from '../../../kit/Picture.ts';
import { plank } from '../../../kit/wood.ts';
import { emojiToy } from '../../../kit/toys.ts';

/** Things that map makers can place, each with the code point of the emoji that is drawn for it. */
const TOYS: Record<string, string> = {
  flag: '1f6a9',
  tree: '1f333',
  blossom: '1f338',
  mushroom: '1f344',
  house: '1f3e0',
  lollipop: '1f36d',
  cupcake: '1f9c1',
  balloon: '1f388',
  star: '2b50',
  present: '1f381',
  sunflower: '1f33b',
  tulip: '1f337',
  palm: '1f334',
  fir: '1f332',
  cactus: '1f335',
  castle: '1f3f0',
  tent: '26fa',
  fountain: '26f2',
  wheel: '1f3a1',
  carousel: '1f3a0',
  rocket: '1f680',
  snowman: '26c4',
  rainbow: '1f308',
  cloud: '2601-fe0f',
  sun: '1f31e',
  moon: '1f319',
  cake: '1f382',
  icecream: '1f366',
  strawberry: '1f353',
  teddy: '1f9f8',
  duck: '1f986',
  butterfly: '1f98b',
  crown: '1f451',
  trophy: '1f3c6',
};

/** Degrees by which the arrow of a signpost is turned. */
const ARROWS: Record<string, number> = { right: 0, left: 180, up: -90 };

function signpost(direction: string) {
  const arrow = `<g transform="translate(300 190) rotate(${ARROWS[direction] ?? 0})"><path d="M-120 0H90M20 -74L104 0L20 74" fill="none" stroke="#7E4A22" stroke-width="46" stroke-linecap="round" stroke-linejoin="round"/><path d="M-120 0H90M20 -74L104 0L20 74" fill="none" stroke="#FFFFFF" stroke-width="26" stroke-linecap="round" stroke-linejoin="round"/></g>`;
  return still(
    600,
    600,
    `<g transform="translate(330 270) rotate(90)">${plank(0, 0, 326, 60, 'oak')}</g>`,
    plank(50, 50, 500, 300, 'honey'),
    arrow,
  );
}

export const THING_NAMES = [
  ...Object.keys(TOYS),
  ...Object.keys(ARROWS).map((direction) => `sign_${direction}`),
];

export const drawThing = (name: string) =>
  name.startsWith('sign_')
    ? signpost(name.slice('sign_'.length))
    : still(600, 600, emojiToy(TOYS[name] ?? '', 300, 300, { size: 590 }));
