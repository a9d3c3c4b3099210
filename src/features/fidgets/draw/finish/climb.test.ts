import { expect, it } from 'vitest';
import { RARITY_INFO_ID } from '@/api/items/records';
import { findStar, planClimb } from './climb';

const { COMMON, RARE, EPIC, UNIQUE, LEGENDARY, FAIRY } = RARITY_INFO_ID;

it.each([
  ['a common one stays as it is', COMMON, []],
  ['a rare one changes once', RARE, [[RARE, 750]]],
  [
    'an epic one was rare before',
    EPIC,
    [
      [RARE, 583],
      [EPIC, 917],
    ],
  ],
  [
    'a fairy one passes all others',
    FAIRY,
    [
      [RARE, 417],
      [EPIC, 583],
      [UNIQUE, 750],
      [LEGENDARY, 917],
      [FAIRY, 1083],
    ],
  ],
] as const)('capsules climb to their colour before they open: %s', (_, rarity, rungs) => {
  expect(planClimb(rarity, 1250).map(({ rarityInfoId, at }) => [rarityInfoId, at])).toEqual(rungs);
});

it('looks at the rarest fidget, not at the one with the highest number', () => {
  const drawn = [COMMON, FAIRY, LEGENDARY, FAIRY].map((rarityInfoId) => ({ rarityInfoId }));
  expect(findStar(drawn)).toBe(1);
});
