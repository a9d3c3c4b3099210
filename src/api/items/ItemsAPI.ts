import { BaseAPI } from '../BaseAPI';
import type { ItemsEndpoints } from './records';

export class ItemsAPIHandler extends BaseAPI<ItemsEndpoints> {
  readonly URL = '/items';

  drawItems = this.idempotentEndpoint('POST /items/drawV2');
  getUserItemCounts = this.endpoint('GET /items/userItemCountsV3', { userItemCounts: [] });
  exchangeItems = this.idempotentEndpoint('POST /items/exchangeV2');
  getItemMotions = this.endpoint('GET /items/itemMotions', { itemMotions: [] });
}

export const ItemsAPI = new ItemsAPIHandler();
