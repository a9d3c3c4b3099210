import { expect, it } from 'vitest';
import { RARITY_INFO_ID } from '@/api/items/records';
import { findRarestIndex, planClimb } from './climb';

const { COMMON, RARE, EPIC, UNIQUE, LEGENDARY, LIMITED, FAIRY } = RARITY_INFO_ID;

// The colours of each capsule, with their times in ms. At 1250 ms it opens.
it.each([
  ['never for a common fidget', COMMON, []],
  ['once for a rare fidget', RARE, [[RARE, 750]]],
  [
    'twice for an epic fidget, first to rare',
    EPIC,
    [
      [RARE, 583],
      [EPIC, 917],
    ],
  ],
  [
    'through all lower rarities for a fairy fidget',
    FAIRY,
    [
      [RARE, 417],
      [EPIC, 583],
      [UNIQUE, 750],
      [LEGENDARY, 917],
      [FAIRY, 1083],
    ],
  ],
] as const)('a capsule changes its colour before it opens: %s', (_, rarity, rungs) => {
  expect(planClimb(rarity, 1250).map(({ rarityInfoId, at }) => [rarityInfoId, at])).toEqual(rungs);
});

it('finds the first of the rarest fidgets, though another rarity has a higher number', () => {
  const drawn = [COMMON, FAIRY, LIMITED, LIMITED].map((rarityInfoId) => ({ rarityInfoId }));
  expect(findRarestIndex(drawn)).toBe(2);
});
