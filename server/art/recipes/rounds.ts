import { collectionById } from '../../content/collections.ts';
import { fidgetById } from '../../content/fidgets.ts';
import type { FidgetDesign } from '../FidgetDesign.ts';
import { drawFidget, FIDGET_SIZE } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { shade } from '../kit/shade.ts';
import { twinkles } from '../kit/shapes.ts';
import type { Recipes } from '../Recipe.ts';

const SKIES = [
  ['#FFD9EC', '#FF9CCB'],
  ['#D5F0FF', '#7CC8FF'],
  ['#FFF1C4', '#FFC85C'],
  ['#DDF8DC', '#86DE9A'],
  ['#E9DDFF', '#B294FF'],
  ['#FFE1D1', '#FF9F80'],
  ['#D3FBF3', '#6EDCCB'],
] as const;

/** Faces for players to wear, in the order in which the shop numbers them from 1. */
const AVATARS: readonly FidgetDesign[] = [
  { toy: '1f425' }, // chick
  { toy: '1f437' }, // pig
  { toy: '1f438' }, // frog
  { toy: '1f430' }, // rabbit
  { toy: '1f43b' }, // bear
  { toy: '1f43c' }, // panda
  { toy: '1f431' }, // cat
  { toy: '1f436' }, // puppy
  { toy: '1f98a' }, // fox
  { toy: '1f428' }, // koala
  { toy: '1f42f' }, // tiger
  { toy: '1f981' }, // lion
  { toy: '1f427' }, // penguin
  { toy: '1f439' }, // hamster
  { toy: '1f984' }, // unicorn
  { toy: '1f419' }, // octopus
  { toy: '1f353', face: 'happy' }, // strawberry
  { toy: '1f951', face: 'smile' }, // avocado
  { toy: '1f36a', face: 'wink' }, // cookie
  { toy: '1f351', face: 'shy' }, // peach
  { toy: '1f319', face: 'sleepy' }, // moon
  { toy: '1f435' }, // monkey
  { toy: '1f351', face: 'happy', extra: 'flower' }, // peach with a flower
  { toy: '1f95b', face: 'smile' }, // glass of milk
  { toy: '1f430', extra: 'crown', finish: 'rose' }, // rose rabbit queen
  { toy: '1f438', extra: 'party_hat' }, // party frog
  { toy: '1f43b', extra: 'headphones' }, // bear with headphones
  { toy: '1f437', extra: 'santa_hat' }, // santa pig
  { toy: '1f431', extra: 'witch_hat', finish: 'galaxy' }, // night cat
  { toy: '1f425', extra: 'swim_ring' }, // swimming chick
  { toy: '1f43c', extra: 'bow' }, // panda with a bow
  { toy: '1f43b', finish: 'gold', extra: 'crown' }, // golden bear
];

const sky = (n: number, size: number) => {
  const [light, main] = SKIES[n % SKIES.length] ?? SKIES[0];
  return `<rect width="${size}" height="${size}" fill="${shade('down', light, main)}"/>${twinkles(size, size, 16)}`;
};

async function avatar(id: string): Promise<Picture> {
  const n = Math.max(1, Number(id) || 1);
  const design = AVATARS[(n - 1) % AVATARS.length] ?? { toy: '1f425' };
  // Past the end of the list the same faces come in other colours.
  const hue = Math.floor((n - 1) / AVATARS.length) * 70;
  const face = await drawFidget(hue ? { ...design, hue } : design);
  return still(
    300,
    300,
    sky(n, 300),
    `<g transform="translate(34,30) scale(${232 / FIDGET_SIZE})">${face}</g>`,
  );
}

/** Three members of the collection: the rarest in front. */
async function collection(id: string): Promise<Picture> {
  const members = (collectionById(Number(id))?.itemIds ?? []).flatMap(
    (itemId) => fidgetById(itemId)?.design ?? [],
  );
  const shown = [members[0], members[1], members.at(-1)].filter((design) => design !== undefined);
  const places = [
    [14, 34, 0.4],
    [170, 34, 0.4],
    [60, 96, 0.51],
  ] as const;
  const drawings = await Promise.all(shown.map((design) => drawFidget(design)));
  return still(
    360,
    360,
    sky(Number(id) || 0, 360),
    ...drawings.map((drawing, i) => {
      const [x, y, scale] = places[i] ?? places[0];
      return nested(drawing, { x, y, scale });
    }),
  );
}

export const roundRecipes: Recipes = {
  'avatars/{}.png': avatar,
  'collections/{}.png': collection,
};
