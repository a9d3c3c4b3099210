import { BaseAPI } from '../BaseAPI';
import type { CollectionsEndpoints } from './records';

export class CollectionAPIHandler extends BaseAPI<CollectionsEndpoints> {
  readonly URL = '/collections';

  getAllCollections = this.endpoint('GET /collections/all', { collections: [] });
  getCollectionItems = this.endpoint('GET /collections/collectionItems', { collectionItems: [] });
  getCollections = this.endpoint('GET /collections/');
  getCollectionsWithActivation = this.endpoint('GET /collections/activation', {
    collectionsWithActivation: [],
  });
  setUserCollections = this.endpoint('POST /collections/userCollections');
  getDisplayedCollections = this.endpoint('GET /collections/displayed', { displayedCollections: [] });
  drawCollectionItems = this.idempotentEndpoint('POST /collections/drawCollectionItems');
}

export const CollectionAPI = new CollectionAPIHandler();
