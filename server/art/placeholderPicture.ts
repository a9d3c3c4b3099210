import { letters, wrapText } from './kit/letters.ts';
import { still, type Picture } from './kit/Picture.ts';
import { gradient } from './kit/gradient.ts';
import { sparkle, twinkles } from './kit/shapes.ts';
import { emojiToy } from './kit/toys.ts';

const TOYS = ['1f9f8', '1f438', '1f437', '1f419', '1f425', '1f433', '1f984', '1f430', '1f43c', '1f996'];
const SKIES = [
  ['#8BD6FF', '#C9B4FF', '#FFB7DF'],
  ['#FFD6A5', '#FFADD2', '#C4A8FF'],
  ['#A9F0D1', '#8BD6FF', '#B7B5FF'],
] as const;

/** Stands in for a picture that has no recipe, or cannot be drawn now: a toy and the words of its file name. */
export function placeholderPicture(path: string): Picture {
  const words = (path.split('/').at(-1) ?? '')
    .replace(/\.\w+$/, '')
    .replace(/[_\-.%0-9]+/g, ' ')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .trim()
    .slice(0, 40);
  let sum = 0;
  for (const character of path) sum = (sum * 31 + character.charCodeAt(0)) % 9973;
  const sky = SKIES[sum % SKIES.length] ?? SKIES[0];
  const lines = wrapText(words, 44, 320).slice(0, 2);
  return still(
    400,
    400,
    `<rect width="400" height="400" rx="56" fill="${gradient('across', ...sky)}"/>`,
    twinkles(400, 400, 24),
    emojiToy(TOYS[sum % TOYS.length] ?? '1f9f8', 200, lines.length > 1 ? 150 : 170, { size: 230 }),
    sparkle(330, 70, 44),
    ...lines.map((line, i) =>
      letters(line, 200, 368 - (lines.length - 1 - i) * 52, {
        size: 44,
        align: 'middle',
        maxWidth: 350,
        outline: '#6A3BD1',
        outlineWidth: 12,
      }),
    ),
  );
}
