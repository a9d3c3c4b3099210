import type { TradeTableItem } from '@/api/rooms/protocol';

/** Every unit of a mystery box on its own, and the whole percents with which each may come out. */
export function unpackUnits(packed: readonly TradeTableItem[]) {
  const units = packed.flatMap((entry) =>
    Array.from({ length: Math.max(entry.amount ?? 1, 0) }, () => ({ ...entry, amount: 1 })),
  );
  return { units, odds: units.length > 0 ? Math.floor(100 / units.length) : 0 };
}
