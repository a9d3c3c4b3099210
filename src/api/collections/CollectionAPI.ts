import { BaseAPI } from '../BaseAPI';
import type { CollectionsEndpoints } from './records';

export class CollectionAPIHandler extends BaseAPI<CollectionsEndpoints> {
  readonly URL = '/collections';

  getAllCollections = this.endpoint('GET /collections/all');
  getCollectionItems = this.endpoint('GET /collections/collectionItems');
  getCollections = this.endpoint('GET /collections/');
  getCollectionsWithActivation = this.endpoint('GET /collections/activation');
  setUserCollections = this.endpoint('POST /collections/userCollections');
  getDisplayedCollections = this.endpoint('GET /collections/displayed');
  drawCollectionItems = this.idempotentEndpoint('POST /collections/drawCollectionItems');
}

export const CollectionAPI = new CollectionAPIHandler();
