import type { SummerGatchaPrize } from '@/api/kuji/records';

/** A machine that took no coin answers without a prize. */
export function prizeOf({ drawKujiItem }: { drawKujiItem?: SummerGatchaPrize }): SummerGatchaPrize {
  if (!drawKujiItem?.id) throw new Error('Invalid API response: missing required fields');
  return drawKujiItem;
}
