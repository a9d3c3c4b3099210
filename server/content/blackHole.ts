import type { Rarity } from './Fidget.ts';
import { pickPlace } from './chances.ts';
import type { Prize } from './Prize.ts';

/** How likely a fidget of each rarity is to bring something out again. */
const wins: Readonly<Record<Rarity, number>> = {
  COMMON: 0.3,
  RARE: 0.5,
  EPIC: 0.75,
  UNIQUE: 1,
  LEGENDARY: 1,
  FAIRY: 1,
  LIMITED: 1,
};

/** What may come out: common things give small change, rare things can give cubes. */
const small: readonly Prize[] = [
  { pop: 50, weight: 60 },
  { pop: 100, weight: 30 },
  { pop: 200, weight: 8 },
  { cube: 1, weight: 2 },
];
const large: readonly Prize[] = [
  { pop: 300, weight: 50 },
  { pop: 1000, weight: 20 },
  { cube: 2, weight: 20 },
  { cube: 10, weight: 10 },
];

/** The answer of the black hole to one fidget; often it just swallows. */
export function swallow(rarity: Rarity, random: () => number): Prize | undefined {
  if (random() >= wins[rarity]) return undefined;
  const prizes = rarity === 'COMMON' || rarity === 'RARE' ? small : large;
  return prizes[pickPlace(prizes, random)];
}
