import { rouletteById } from '../../content/prizes/roulettes.ts';
import { moving, still, type Picture } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { sparkle, star } from '../kit/shapes.ts';
import { title } from '../kit/title.ts';
import { emojiToy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';
import { prizeKindAndAmount } from '../../content/Prize.ts';
import { drawPrize } from './drawPrize.ts';

const SIZE = 720;
const MIDDLE = SIZE / 2;
const RADIUS = 318;
const SEGMENTS = [
  ['#FFF4FA', '#FFD3E9'],
  ['#FF9AD0', '#FF5FAE'],
  ['#FFF9E0', '#FFE9A0'],
  ['#B9A0FF', '#8A62F5'],
  ['#F0FBFF', '#C4EBFF'],
  ['#7FD0FF', '#3DA5FF'],
  ['#F1FFF2', '#C6F5CE'],
  ['#FFC46B', '#FF9A2E'],
] as const;

/**
 * The first prize is just left of the top, the others follow counterclockwise: the app turns the wheel clockwise, by
 * n - 0.5 segments for prize number n, to bring it to the pointer at the top.
 */
async function wheel(id: string): Promise<Picture> {
  const prizes = rouletteById(Number(id))?.prizes ?? [];
  const angle = 360 / (prizes.length || 8);
  const half = (angle * Math.PI) / 360;
  const edge = `${(RADIUS * Math.sin(half)).toFixed(2)} ${(-RADIUS * Math.cos(half)).toFixed(2)}`;
  const segments = await Promise.all(
    prizes.map(async (won, i) => {
      const [light, main] = SEGMENTS[i % SEGMENTS.length] ?? SEGMENTS[0];
      const drawing = await drawPrize(won, 0, -238, 126);
      const amount = prizeKindAndAmount(won).amount;
      return `<g transform="rotate(${-(i + 0.5) * angle})"><path d="M0 0L-${edge}A${RADIUS} ${RADIUS} 0 0 1 ${edge}Z" fill="${gradient('down', light, main)}" stroke="#fff" stroke-width="5"/>${drawing}${title(String(amount), 0, -148, { size: 56, edge: '#5B2CB8', maxWidth: 100 })}</g>`;
    }),
  );
  return still(SIZE, SIZE, `<g transform="translate(${MIDDLE},${MIDDLE})">${segments.join('')}</g>`);
}

const bulbs = Array.from({ length: 24 }, (_, i) => {
  const angle = (i / 24) * Math.PI * 2;
  const [x, y] = [MIDDLE + 334 * Math.sin(angle), MIDDLE - 334 * Math.cos(angle)];
  return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="8" fill="${i % 2 ? '#FFFFFF' : '#FFE14D'}"/>`;
}).join('');

const frame = still(
  SIZE,
  SIZE,
  `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="334" fill="none" stroke="#B3126A" stroke-width="48"/><circle cx="${MIDDLE}" cy="${MIDDLE}" r="334" fill="none" stroke="${gradient('down', '#FF8AD0', '#FF3E9D')}" stroke-width="38"/>`,
  bulbs,
  `<circle cx="${MIDDLE}" cy="${MIDDLE + 5}" r="66" fill="#B3126A"/><circle cx="${MIDDLE}" cy="${MIDDLE}" r="64" fill="${gradient('down', '#FFFFFF', '#FFD9EE')}"/>`,
  star(MIDDLE, MIDDLE, 92, '#FFD23F', '#FFB21F'),
  `<path d="M${MIDDLE - 44} 6H${MIDDLE + 44}Q${MIDDLE + 56} 8 ${MIDDLE + 48} 24L${MIDDLE} 112L${MIDDLE - 48} 24Q${MIDDLE - 56} 8 ${MIDDLE - 44} 6Z" fill="${gradient('down', '#FFF3A0', '#FFB21F')}" stroke="#C76A00" stroke-width="7" stroke-linejoin="round"/>`,
);

/** The mascot: it carries the wheel about while the player has a spin, and sleeps when they have none. */
const walking = () =>
  moving(240, 240, { frames: 10, frameTime: 70 }, (progress) => {
    const step = Math.sin(progress * Math.PI * 2);
    return `${emojiToy('1f439', 112, 138 - Math.abs(step) * 12, { size: 176, turn: step * 6, squash: 0.08 - Math.abs(step) * 0.08 })}${emojiToy('1f3a1', 186, 70 - Math.abs(step) * 16, { size: 100, turn: progress * 45 })}`;
  });

const resting = () =>
  still(
    240,
    240,
    emojiToy('1f439', 120, 136, { size: 176, squash: 0.12 }),
    emojiToy('1f4a4', 196, 58, { size: 80 }),
    sparkle(40, 60, 30),
  );

export const rouletteRecipes: Recipes = {
  'roulettes/{}_wheel.png': wheel,
  'roulettes/{}_frame.png': () => frame,
  'roulettes/{}_{move|walking}.png': walking,
  'roulettes/{}_{stop|resting}.png': resting,
};
