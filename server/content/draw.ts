import type { Collection } from './collections.ts';
import type { Fidget, Rarity } from './Fidget.ts';
import { fidgetById, fidgets } from './fidgets.ts';
import { odds } from './odds.ts';

type Pool = readonly (readonly [Rarity, readonly Fidget[]])[];

const everything = poolOf(fidgets);
const pools = new Map<number, Pool>();

/** One fidget of the ordinary draw. `random` gives numbers from 0 up to, but not including, 1. */
export function draw(random: () => number): Fidget {
  return pick(everything, random);
}

/** One fidget out of a collection, or nothing when the collection has no draw. */
export function drawFrom(collection: Collection, random: () => number): Fidget | undefined {
  if (collection.drawCost === undefined) return undefined;
  let pool = pools.get(collection.id);
  if (!pool) {
    pool = poolOf(collection.itemIds.flatMap((id) => fidgetById(id) ?? []));
    pools.set(collection.id, pool);
  }
  return pick(pool, random);
}

/** Rarities that cannot be drawn, or of which there is no fidget, are left out; the others keep their proportions. */
function poolOf(choice: readonly Fidget[]): Pool {
  return (Object.keys(odds) as Rarity[])
    .map((rarity) => [rarity, choice.filter((fidget) => fidget.rarity === rarity)] as const)
    .filter(([rarity, group]) => odds[rarity] > 0 && group.length > 0);
}

function pick(pool: Pool, random: () => number): Fidget {
  let left = random() * pool.reduce((sum, [rarity]) => sum + odds[rarity], 0);
  const [, group] = pool.find(([rarity]) => (left -= odds[rarity]) < 0) ?? pool[0] ?? [];
  const fidget = group?.[Math.floor(random() * group.length)];
  if (!fidget) throw new Error('There is nothing to draw from');
  return fidget;
}
