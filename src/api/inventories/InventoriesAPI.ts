import { BaseAPI } from '../BaseAPI';
import type { InventoriesEndpoints } from './records';

export class InventoriesAPIHandler extends BaseAPI<InventoriesEndpoints> {
  readonly URL = '/inventories';

  userInventories = this.endpoint('GET /inventories/userInventories', { userInventoryInfoList: [] });
  userInventory = this.endpoint('GET /inventories/userInventory');
  updateUserInventoryItems = this.idempotentEndpoint('POST /inventories/userInventoryItems');
  reorderInventory = this.endpoint('POST /inventories/reorderInventory');
}

export const InventoriesAPI = new InventoriesAPIHandler();
