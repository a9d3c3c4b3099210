import { CollectionAPI, type CollectionInfo } from '@/api/collections';
import { createRepeatableRequest } from '@/api/createRepeatableRequest';
import { ItemsAPI } from '@/api/items';

/**
 * Makes a function that draws from a collection or from all fidgets. If an answer was lost, the next call with the same
 * `amount` asks for that draw again, and the player does not pay twice.
 */
export const createDraw = (collection: CollectionInfo | undefined) =>
  createRepeatableRequest(async (amount: number, requestKey) => {
    const { drawedItems } = collection
      ? await CollectionAPI.drawCollectionItems({ amount, collectionId: collection.id }, requestKey)
      : await ItemsAPI.drawItems({ amount }, requestKey);
    return drawedItems;
  });
