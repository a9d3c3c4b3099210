import { expect, it } from 'vitest';
import { RARITY_INFO_ID } from '@/api/items/records';
import { planReveal } from './revealTimes';

const { COMMON, RARE, FAIRY } = RARITY_INFO_ID;

it.each([
  ['one common', [COMMON], [250], 750],
  ['one rarer', [RARE], [1250], 1750],
  ['rarer ones among common ones', [COMMON, FAIRY, COMMON, RARE], [250, 1250, 250, 1550], 2050],
  ['ten rarer', Array<number>(10).fill(RARE), Array.from({ length: 10 }, (_, k) => 1250 + 300 * k), 4450],
])('shows the fidgets of a draw in their order: %s', (_, rarities, contentAt, doneAt) => {
  expect(planReveal(rarities.map((rarityInfoId) => ({ rarityInfoId })))).toEqual({ contentAt, doneAt });
});
