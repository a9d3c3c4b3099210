import { anyOf, pickIndex, type Weighted } from '../chances.ts';
import type { Collection } from './collections.ts';
import type { Fidget, Rarity } from './Fidget.ts';
import { fidgetById, fidgets } from './fidgets.ts';
import { rarityOdds } from './rarityOdds.ts';

interface Group extends Weighted {
  fidgets: readonly Fidget[];
}

const everything = groupsOf(fidgets);
const pools = new Map<number, readonly Group[]>();

/** One fidget of the ordinary draw. `random` gives numbers from 0 up to, but not including, 1. */
export function draw(random: () => number): Fidget {
  return pick(everything, random);
}

/** A player's very first draw: at least one fidget is better than common, so that its capsule changes colour before it opens. */
export function firstDraw(amount: number, random: () => number): Fidget[] {
  const drawn = Array.from({ length: amount }, () => draw(random));
  const isDull = drawn.every(({ rarity }) => rarity === 'COMMON');
  return isDull ? [pickFidgetOfRarity('RARE', random), ...drawn.slice(1)] : drawn;
}

/** One fidget out of a collection, or nothing when the collection has no draw. */
export function drawFrom(collection: Collection, random: () => number): Fidget | undefined {
  if (collection.drawCost === undefined) return undefined;
  let pool = pools.get(collection.id);
  if (!pool) {
    pool = groupsOf(collection.itemIds.flatMap((id) => fidgetById(id) ?? []));
    pools.set(collection.id, pool);
  }
  return pick(pool, random);
}

/** Any fidget of a rarity. */
export function pickFidgetOfRarity(rarity: Rarity, random: () => number): Fidget {
  return pick([{ weight: 1, fidgets: fidgets.filter((fidget) => fidget.rarity === rarity) }], random);
}

/** Rarities that cannot be drawn, or of which there is no fidget, are left out; the others keep their proportions. */
function groupsOf(choice: readonly Fidget[]): Group[] {
  return (Object.keys(rarityOdds) as Rarity[])
    .map((rarity) => ({
      weight: rarityOdds[rarity],
      fidgets: choice.filter((fidget) => fidget.rarity === rarity),
    }))
    .filter(({ weight, fidgets: group }) => weight > 0 && group.length > 0);
}

function pick(groups: readonly Group[], random: () => number): Fidget {
  const group = groups[pickIndex(groups, random)]?.fidgets ?? [];
  const fidget = anyOf(group, random);
  if (!fidget) throw new Error('There is nothing to draw from');
  return fidget;
}
