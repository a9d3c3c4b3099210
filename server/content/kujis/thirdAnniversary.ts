import type { Kuji } from './Kuji.ts';

export const thirdAnniversaryKujis: readonly Kuji[] = [
  {
    id: 29,
    event: 'thirdAnniversary',
    ticket: 6006,
    prizes: [
      { itemId: 208, weight: 8 },
      { pop: 500, weight: 24 },
      { itemId: 213, weight: 6 },
      { cube: 3, weight: 10 },
      { itemId: 122, weight: 6 },
      { pop: 2000, weight: 4 },
    ],
    consolation: { itemId: 6007, weight: 42 },
  },
];
