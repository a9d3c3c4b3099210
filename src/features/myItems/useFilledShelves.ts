import { useEffect, useState } from 'react';
import { InventoriesAPI, type UserInventoryInfo } from '@/api/inventories';

/** The player's display shelves on which something stands; none when they cannot be had. */
export function useFilledShelves() {
  const [shelves, setShelves] = useState<readonly UserInventoryInfo[]>([]);
  useEffect(() => {
    InventoriesAPI.userInventories().then(
      ({ userInventoryInfoList }) => {
        const filled = userInventoryInfoList.filter(
          ({ userInventoryItems }) => userInventoryItems.length > 0,
        );
        // None is what the strip shows already.
        if (filled.length > 0) setShelves(filled);
      },
      (error: unknown) => console.log('The display shelves could not be loaded:', error),
    );
  }, []);
  return shelves;
}
