import { useEffect, useState } from 'react';
import type { UserInventoryInfo } from '@/api/inventories';
import { knownShelves, loadShelves } from '@/features/fidgets/items';

type Shelves = readonly UserInventoryInfo[];

const filledOf = (shelves: Shelves) =>
  shelves.filter(({ userInventoryItems }) => userInventoryItems.length > 0);

/** The player's display shelves on which something stands; none when they cannot be had. */
export function useFilledShelves() {
  const [shelves, setShelves] = useState<Shelves>(() => filledOf(knownShelves() ?? []));
  useEffect(() => {
    if (knownShelves()) return;
    loadShelves().then(
      (all) => {
        const filled = filledOf(all);
        // None is what the strip shows already.
        if (filled.length > 0) setShelves(filled);
      },
      (error: unknown) => console.log('The display shelves could not be loaded:', error),
    );
  }, []);
  return shelves;
}
