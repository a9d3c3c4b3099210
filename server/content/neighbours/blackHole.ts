import { pickIndex, type Weighted } from '../chances.ts';
import { pickFidgetOfRarity } from '../fidgets/draw.ts';
import type { Rarity } from '../fidgets/Fidget.ts';
import type { PlainReward } from '../Prize.ts';
import { expiredRideTicket } from '../fidgets/tickets.ts';

/** The rarity of a fidget that the black hole takes. It refuses limited ones: players could never get them back. */
export type EdibleRarity = Exclude<Rarity, 'LIMITED'>;

interface Outcome extends Weighted {
  pop?: number;
  cube?: number;
  /** A fidget of this rarity comes out. */
  fidgetRarity?: EdibleRarity;
}

/**
 * What the black hole gives for one fidget. It is meant for doubles: often it gives nothing, now and then something better.
 * All fidgets of a draw together must bring back less POP than the cheapest draw costs, or players could make POP without
 * end: a test checks this.
 */
export const outcomes: Readonly<Record<EdibleRarity, readonly Outcome[]>> = {
  COMMON: [
    { weight: 64 },
    { weight: 14, pop: 30 },
    { weight: 3, pop: 100 },
    { weight: 10, fidgetRarity: 'COMMON' },
    { weight: 9, fidgetRarity: 'RARE' },
  ],
  RARE: [
    { weight: 48 },
    { weight: 16, pop: 60 },
    { weight: 3, pop: 200 },
    { weight: 2, cube: 1 },
    { weight: 20, fidgetRarity: 'RARE' },
    { weight: 11, fidgetRarity: 'EPIC' },
  ],
  EPIC: [
    { weight: 32 },
    { weight: 22, pop: 80 },
    { weight: 3, pop: 300 },
    { weight: 5, cube: 2 },
    { weight: 28, fidgetRarity: 'EPIC' },
    { weight: 10, fidgetRarity: 'UNIQUE' },
  ],
  UNIQUE: [
    { weight: 38, pop: 150 },
    { weight: 4, pop: 500 },
    { weight: 10, cube: 3 },
    { weight: 38, fidgetRarity: 'UNIQUE' },
    { weight: 10, fidgetRarity: 'LEGENDARY' },
  ],
  LEGENDARY: [
    { weight: 38, pop: 400 },
    { weight: 10, cube: 10 },
    { weight: 44, fidgetRarity: 'LEGENDARY' },
    { weight: 8, fidgetRarity: 'FAIRY' },
  ],
  FAIRY: [
    { weight: 30, pop: 1000 },
    { weight: 10, cube: 20 },
    { weight: 60, fidgetRarity: 'FAIRY' },
  ],
};

/** Expired ride tickets are the only tickets that the black hole takes. Ten of them count as one epic fidget. */
export const tastyTicket: { itemId: number; bite: number; countsAsRarity: EdibleRarity } = {
  itemId: expiredRideTicket,
  bite: 10,
  countsAsRarity: 'EPIC',
};

export const drawReward = (flavour: EdibleRarity, random: () => number) =>
  pickPrize(outcomes[flavour], random);

/** For the first fidget that a player ever feeds to the black hole: never nothing, or the player would not come back. */
export const drawFirstReward = (flavour: EdibleRarity, random: () => number) =>
  pickPrize(
    outcomes[flavour].filter(({ pop, cube, fidgetRarity }) => pop ?? cube ?? fidgetRarity),
    random,
  );

function pickPrize(choice: readonly Outcome[], random: () => number): PlainReward | undefined {
  const { pop, cube, fidgetRarity } = choice[pickIndex(choice, random)] ?? {};
  if (fidgetRarity) return { itemId: pickFidgetOfRarity(fidgetRarity, random).id };
  if (cube) return { cube };
  return pop ? { pop } : undefined;
}
