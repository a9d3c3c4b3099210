import { pickPlace } from './chances.ts';
import type { Prize } from './Prize.ts';

/** A journey in a soap bubble. */
export interface Trip {
  id: number;
  minutes: number;
  prizes: readonly Prize[];
}

/** The first one is on offer. */
export const trips: readonly Trip[] = [
  {
    id: 1,
    minutes: 60,
    prizes: [
      { pop: 100, weight: 40 },
      { pop: 200, weight: 22 },
      { pop: 500, weight: 6 },
      { cube: 1, weight: 12 },
      { cube: 3, weight: 3 },
      { itemId: 121, weight: 9 },
      { itemId: 122, weight: 6 },
      { itemId: 131, weight: 2 },
    ],
  },
];

export function tripById(id: number): Trip | undefined {
  return trips.find((trip) => trip.id === id);
}

/** What the traveller brings back. */
export function souvenirOf(trip: Trip, random: () => number): Prize {
  return trip.prizes[pickPlace(trip.prizes, random)] ?? { pop: 100, weight: 1 };
}
