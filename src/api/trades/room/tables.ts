import type { UserItemCount } from '../../items/records';
import type { TradeTableItem } from '../../rooms/protocol';
import type { TradeTableEntry } from '../records';

/** So many fidgets or more, put on the table together, become one entry with an amount, if the partner's app knows amounts. */
const MANY = 10;

interface Put {
  uid: number;
  item: UserItemCount['item'];
  amount: number;
  /** When the fidgets are put on the table, in milliseconds. */
  at: number;
  isAmountSupported: boolean;
}

export function createEntries({ uid, item, amount, at, isAmountSupported }: Put): TradeTableItem[] {
  const entry = { id: at, uid, itemId: item.id, order: at, item };
  if (isAmountSupported && amount >= MANY) return [{ ...entry, amount }];
  return Array.from({ length: amount }, (_, index) => ({ ...entry, id: at + index, amount: 1 }));
}

/** Every unit on its own, as old apps expect it. */
export const splitEntries = (entries: readonly TradeTableItem[]): TradeTableItem[] =>
  entries.flatMap((entry) =>
    Array.from({ length: entry.amount }, (_, index) => ({ ...entry, id: entry.id + index, amount: 1 })),
  );

export const unitsOn = (table: readonly TradeTableItem[]) =>
  table.reduce((sum, { amount }) => sum + amount, 0);

export const unitsOf = (table: readonly TradeTableItem[], itemId: number) =>
  unitsOn(table.filter((entry) => entry.itemId === itemId));

export const entriesForBackEnd = (table: readonly TradeTableItem[]): TradeTableEntry[] =>
  table.map(({ uid, itemId, amount }) => ({ uid, itemId, amount }));

/** Whether both tables have the same entries. Other details of the items, such as their pictures, may differ. */
export const isSameTable = (one: readonly TradeTableItem[], other: readonly TradeTableItem[]) =>
  one.length === other.length &&
  one.every(({ id, itemId, amount }, at) => {
    const same = other[at];
    return same?.id === id && same.itemId === itemId && same.amount === amount;
  });
