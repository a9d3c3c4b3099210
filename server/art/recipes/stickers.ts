import type { StickerPack } from '../../content/people/StickerPack.ts';
import { stickerPackById } from '../../content/people/stickerPacks.ts';
import { withWhiteEdge } from '../kit/withWhiteEdge.ts';
import { drawFidget, FIDGET_SIZE } from '../kit/drawFidget.ts';
import { textWidth } from '../kit/letters.ts';
import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { rays, twinkles } from '../kit/shapes.ts';
import { title } from '../kit/title.ts';
import { placeholderPicture } from '../placeholderPicture.ts';
import type { Recipes } from '../Recipe.ts';

const [WIDTH, HEIGHT] = [640, 360];
/** The side of the character's square, and the space beside it for words. */
const CHARACTER = 344;
const WORDS = { middle: 480, width: 300, height: 300 };

async function sticker(packId: string, number: string, language?: string): Promise<Picture> {
  const pack = stickerPackById(Number(packId));
  const shown = pack?.stickers[Number(number) - 1];
  if (!pack || !shown) return placeholderPicture(`sticker ${packId}`);
  const character = await drawFidget(shown.design, shown.pose);
  const words = language && pack.lettering ? shown.name[language === 'ko' ? 'ko' : 'en'] : '';
  return drawSticker(character, words, pack.lettering, Number(number));
}

/** A character, and beside it what it says. */
export function drawSticker(
  character: string,
  words: string,
  colours: StickerPack['lettering'],
  number: number,
): Picture {
  const x = words ? 2 : (WIDTH - CHARACTER) / 2;
  return still(
    WIDTH,
    HEIGHT,
    withWhiteEdge(
      nested(character, { x, y: 8, scale: CHARACTER / FIDGET_SIZE }) + lettering(words, colours, number),
    ),
  );
}

/** The words as large as they fit, tilted to the left or right by turns from sticker to sticker. */
function lettering(words: string, colours: StickerPack['lettering'], number: number): string {
  if (!words || !colours) return '';
  const [light, main, edge] = colours;
  const { lines, size } = largestLines(words.split(' '));
  const step = size * 1.06;
  const first = HEIGHT / 2 + size * 0.36 - ((lines.length - 1) * step) / 2;
  const drawn = lines.map((line, i) =>
    title(line, WORDS.middle, first + i * step, { size, colours: [light, main], edge }),
  );
  return `<g transform="rotate(${number % 2 ? -5 : 5} ${WORDS.middle} ${HEIGHT / 2})">${drawn.join('')}</g>`;
}

interface Lines {
  lines: readonly string[];
  size: number;
}

/** Tries every way to break the words into lines. */
function largestLines([word = '', ...rest]: readonly string[], done: readonly string[] = []): Lines {
  const lines = [...done, word];
  const [next, ...others] = rest;
  if (next === undefined) {
    const widest = Math.max(...lines.map((line) => textWidth(line, 100)));
    const size = Math.min(124, (WORDS.width / widest) * 92, (WORDS.height / lines.length) * 0.86);
    return { lines, size };
  }
  const broken = largestLines(rest, lines);
  const joined = largestLines([`${word} ${next}`, ...others], done);
  return joined.size > broken.size ? joined : broken;
}

const SKIES = [
  ['#FFC3E2', '#FF7FB8'],
  ['#BFE8FF', '#6BB8FF'],
  ['#FFE9A8', '#FFB54D'],
  ['#C9F5CF', '#62CE8E'],
  ['#DDD0FF', '#9C7BF5'],
  ['#FFD0C4', '#FF7F7F'],
] as const;

/** The picture of a pack: three of its stickers, the first in front. */
export async function drawStickerPack(id: string): Promise<Picture> {
  const designs = (stickerPackById(Number(id))?.stickers ?? []).slice(0, 3);
  const drawings = await Promise.all(designs.map(({ design, pose }) => drawFidget(design, pose)));
  const [light, main] = SKIES[Number(id) % SKIES.length] ?? SKIES[0];
  const places = [
    [14, 88, 0.42],
    [428, 88, 0.42],
    [186, 40, 0.56],
  ] as const;
  return still(
    WIDTH,
    HEIGHT,
    `<rect width="${WIDTH}" height="${HEIGHT}" rx="44" fill="${gradient('across', light, main)}"/>`,
    rays(320, 190, 420, 16, '#FFFFFF30'),
    twinkles(WIDTH, HEIGHT, 20),
    ...drawings.toReversed().map((drawing, i) => {
      const [x, y, scale] = places[i] ?? places[0];
      return nested(withWhiteEdge(drawing), { x, y, scale });
    }),
  );
}

export const stickerRecipes: Recipes = {
  'stickers/{}/thumbnail.png': drawStickerPack,
  'stickers/{}/{}_{ko|en}.png': sticker,
  'stickers/{}/{}.png': sticker,
};
