import { InventoriesAPI, type UserInventoryInfo } from '@/api/inventories';
import { lastSeen } from '@/ui/page/lastSeen';

const NAME = 'ownShelves';

/** The player's display shelves, asked for anew. */
export async function loadShelves(): Promise<readonly UserInventoryInfo[]> {
  const { userInventoryInfoList } = await InventoriesAPI.userInventories();
  lastSeen().set(NAME, userInventoryInfoList);
  return userInventoryInfoList;
}

/** As they were last seen, for screens that only look at them: nobody else arranges them. */
export const knownShelves = () => lastSeen<readonly UserInventoryInfo[]>().get(NAME);

/** They are being arranged anew. */
export const forgetShelves = () => lastSeen().set(NAME, undefined);
