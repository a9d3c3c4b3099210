import { expect, it } from 'vitest';
import { RARITY_INFO_ID } from '@/api/items/records';
import { planReveal } from './revealTimes';

const { COMMON, RARE, FAIRY } = RARITY_INFO_ID;

it.each([
  ['one common fidget', [COMMON], [250], 750],
  ['one rare fidget', [RARE], [1250], 1750],
  ['common and rarer fidgets mixed', [COMMON, FAIRY, COMMON, RARE], [250, 1250, 250, 1550], 2050],
  [
    'ten rare fidgets',
    Array<number>(10).fill(RARE),
    Array.from({ length: 10 }, (_, k) => 1250 + 300 * k),
    4450,
  ],
])('shows common fidgets at once, and rarer ones one after another: %s', (_, rarities, contentAt, doneAt) => {
  expect(planReveal(rarities.map((rarityInfoId) => ({ rarityInfoId })))).toEqual({ contentAt, doneAt });
});
