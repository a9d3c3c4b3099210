import { CollectionAPI, type CollectionInfo } from '@/api/collections';
import { createRetry } from '@/api/createRetry';
import { ItemsAPI } from '@/api/items';

/** Makes a function that draws from a collection or from all fidgets. After a lost answer it repeats the same draw. */
export const createDraw = (collection: CollectionInfo | undefined) =>
  createRetry(async (amount: number, requestKey) => {
    const { drawedItems } = collection
      ? await CollectionAPI.drawCollectionItems({ amount, collectionId: collection.id }, requestKey)
      : await ItemsAPI.drawItems({ amount }, requestKey);
    return drawedItems;
  });
