import { DULL_KEY, MAGIC_KEY } from '../magicKeys.ts';
import type { Kuji } from './Kuji.ts';

export const thirdAnniversaryKujis: readonly Kuji[] = [
  {
    id: 29,
    event: 'thirdAnniversary',
    ticket: MAGIC_KEY,
    prizes: [
      { itemId: 208, weight: 8 },
      { pop: 500, weight: 8 },
      { itemId: 213, weight: 6 },
      { cube: 3, weight: 10 },
      { itemId: 122, weight: 6 },
      { pop: 2000, weight: 3 },
      // Nero, who can be had nowhere else.
      { avatarId: 87, weight: 1 },
    ],
    consolation: { itemId: DULL_KEY, weight: 58 },
  },
];
