import type { TradeTableItem } from '@/api/rooms/protocol';

/** The units of a mystery box one by one, and the chance of each to come out, in whole percents. */
export function unpackUnits(packed: readonly TradeTableItem[]) {
  const units = packed.flatMap((entry) =>
    Array.from({ length: Math.max(entry.amount ?? 1, 0) }, () => ({ ...entry, amount: 1 })),
  );
  return { units, odds: units.length > 0 ? Math.floor(100 / units.length) : 0 };
}
