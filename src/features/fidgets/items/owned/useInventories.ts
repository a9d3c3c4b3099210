import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { InventoriesAPI, type UserInventoryInfo } from '@/api/inventories';
import { keepSame } from '@/platform/isSameRecord';
import { keepTrying } from '@/platform/keepTrying';
import { withOrderIndex } from '@/ui/drag';
import { forgetShelves, loadShelves } from '../shelf/ownShelves';

const report = (error: unknown) => console.log('The display shelves could not be loaded:', error);

/** The player's display shelves, loaded anew each time the tab is opened. A failed load keeps the last ones. */
export function useInventories() {
  const [inventories, setInventories] = useState<readonly UserInventoryInfo[]>([]);

  const load = useCallback(async () => {
    const fresh = await loadShelves();
    setInventories((known) => keepSame(known, fresh));
    return fresh;
  }, []);
  useFocusEffect(useCallback(() => keepTrying(load, { onFailure: report }).stop, [load]));
  /** Answers the fresh list, nothing when it could not be had. */
  const reload = () => load().catch(report);

  const reorder = (ordered: UserInventoryInfo[]) => {
    setInventories(ordered);
    forgetShelves();
    InventoriesAPI.reorderInventory({
      editedUserInventoryList: withOrderIndex(ordered, ({ inventoryId }) => ({ inventoryId })),
    }).catch((error: unknown) => console.log('The order of the display shelves was not saved:', error));
  };
  return { inventories, reload, reorder };
}
