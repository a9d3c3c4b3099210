import { pickPlace, type Weighted } from '../chances.ts';
import { fidgetOf } from '../fidgets/draw.ts';
import type { Rarity } from '../fidgets/Fidget.ts';
import type { PlainReward } from '../Prize.ts';
import { expiredRideTicket } from '../fidgets/tickets.ts';

/** The rarity of a fidget that the black hole takes. It refuses limited ones: players could never get them back. */
export type EdibleRarity = Exclude<Rarity, 'LIMITED'>;

interface Outcome extends Weighted {
  pop?: number;
  cube?: number;
  /** A fidget of this rarity comes out. */
  fidget?: EdibleRarity;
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
    { weight: 10, fidget: 'COMMON' },
    { weight: 9, fidget: 'RARE' },
  ],
  RARE: [
    { weight: 48 },
    { weight: 16, pop: 60 },
    { weight: 3, pop: 200 },
    { weight: 2, cube: 1 },
    { weight: 20, fidget: 'RARE' },
    { weight: 11, fidget: 'EPIC' },
  ],
  EPIC: [
    { weight: 32 },
    { weight: 22, pop: 80 },
    { weight: 3, pop: 300 },
    { weight: 5, cube: 2 },
    { weight: 28, fidget: 'EPIC' },
    { weight: 10, fidget: 'UNIQUE' },
  ],
  UNIQUE: [
    { weight: 38, pop: 150 },
    { weight: 4, pop: 500 },
    { weight: 10, cube: 3 },
    { weight: 38, fidget: 'UNIQUE' },
    { weight: 10, fidget: 'LEGENDARY' },
  ],
  LEGENDARY: [
    { weight: 38, pop: 400 },
    { weight: 10, cube: 10 },
    { weight: 44, fidget: 'LEGENDARY' },
    { weight: 8, fidget: 'FAIRY' },
  ],
  FAIRY: [
    { weight: 30, pop: 1000 },
    { weight: 10, cube: 20 },
    { weight: 60, fidget: 'FAIRY' },
  ],
};

/** Expired ride tickets are the only tickets that the black hole takes. Ten of them count as one epic fidget. */
export const tastyTicket: { itemId: number; bite: number; flavour: EdibleRarity } = {
  itemId: expiredRideTicket,
  bite: 10,
  flavour: 'EPIC',
};

/** The answer of the black hole to one fidget; often it just swallows. */
export const swallow = (flavour: EdibleRarity, random: () => number) => pickPrize(outcomes[flavour], random);

/** What the black hole gives for a player's very first fidget. Never nothing, or the player would not come back. */
export const thankFor = (flavour: EdibleRarity, random: () => number) =>
  pickPrize(
    outcomes[flavour].filter(({ pop, cube, fidget }) => pop ?? cube ?? fidget),
    random,
  );

function pickPrize(choice: readonly Outcome[], random: () => number): PlainReward | undefined {
  const { pop, cube, fidget } = choice[pickPlace(choice, random)] ?? {};
  if (fidget) return { itemId: fidgetOf(fidget, random).id };
  if (cube) return { cube };
  return pop ? { pop } : undefined;
}
