import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { InventoriesAPI, type UserInventoryInfo } from '@/api/inventories';
import { keepSame } from '@/platform/isSameRecord';
import { withOrderIndex } from '@/ui/drag';
import { forgetShelves, loadShelves } from '../shelf/ownShelves';

/** The player's display shelves, loaded anew each time the tab is opened. A failed load keeps the last ones. */
export function useInventories() {
  const [inventories, setInventories] = useState<readonly UserInventoryInfo[]>([]);

  /** Answers the fresh list, nothing when it could not be had. */
  const reload = useCallback(async () => {
    try {
      const fresh = await loadShelves();
      setInventories((known) => keepSame(known, fresh));
      return fresh;
    } catch (error) {
      console.log('The display shelves could not be loaded:', error);
      return undefined;
    }
  }, []);
  useFocusEffect(
    useCallback(() => {
      void reload();
    }, [reload]),
  );

  const reorder = (ordered: UserInventoryInfo[]) => {
    setInventories(ordered);
    forgetShelves();
    InventoriesAPI.reorderInventory({
      editedUserInventoryList: withOrderIndex(ordered, ({ inventoryId }) => ({ inventoryId })),
    }).catch((error: unknown) => console.log('The order of the display shelves was not saved:', error));
  };
  return { inventories, reload, reorder };
}
