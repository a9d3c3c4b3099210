import { useRef, useState } from 'react';
import type { UserItemCount } from '@/api/items/records';
import { giveBack, take, toItemMap, type Selection } from './selection';

/**
 * A screen's own copy of the player's fidgets: what is offered leaves the strip at once, before the back end has
 * answered, and comes back when it is put back. `updateItems` takes over the session's list.
 */
export function useItemSelection(initialItems: readonly UserItemCount[]) {
  const [selection, setSelection] = useState<Selection>(() => ({
    items: initialItems,
    map: toItemMap(initialItems),
  }));
  // Several changes may come within one event: each goes on from the last.
  const latest = useRef(selection);
  const change = (next: Selection | undefined) => {
    if (!next) return false;
    latest.current = next;
    setSelection(next);
    return true;
  };
  return {
    myItems: selection.items,
    tradeUserInventoryMap: selection.map,
    /** Answers false, and changes nothing, when fewer are left. */
    selectItem: ({ itemId }: Pick<UserItemCount, 'itemId'>, amount = 1) =>
      change(take(latest.current, itemId, amount)),
    /** `record` brings back what the list no longer holds. */
    deselectItem: (itemId: number, amount = 1, record?: UserItemCount) =>
      change(giveBack(latest.current, itemId, amount, record)),
    updateItems: (items: readonly UserItemCount[]) => change({ items, map: toItemMap(items) }),
  };
}
