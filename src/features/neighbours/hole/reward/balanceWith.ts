import type { NpcReward } from '@/api/npc/records';
import type { Balance } from '@/ui/rewards';

/** The balance from before the black hole was fed, plus the rewards taken since: those not yet taken stay a surprise. */
export function balanceWith(before: Balance, taken: readonly NpcReward[]): Balance {
  const sumOf = (kind: NpcReward['type']) =>
    taken.reduce((sum, { type, amount }) => sum + (type === kind ? amount : 0), 0);
  return { cubes: before.cubes + sumOf('cube'), pop: before.pop + sumOf('pop') };
}
