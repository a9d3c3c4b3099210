import { createRequestKey } from '@/api/BaseAPI';
import { CollectionAPI, type CollectionInfo } from '@/api/collections';
import { ItemsAPI, type ItemInfo } from '@/api/items';

/**
 * The draws of one screen. One whose answer was lost may have been paid: pressed again with the same amount it is still
 * the same draw, and its fidgets are shown without a second payment.
 */
export function createDraw(collection: CollectionInfo | undefined) {
  let unanswered: { amount: number; key: string } | undefined;
  return async (amount: number): Promise<ItemInfo[] | undefined> => {
    if (unanswered?.amount !== amount) unanswered = { amount, key: createRequestKey() };
    const { key } = unanswered;
    const { drawedItems } = collection
      ? await CollectionAPI.drawCollectionItems({ amount, collectionId: collection.id }, key)
      : await ItemsAPI.drawItems({ amount }, key);
    unanswered = undefined;
    return drawedItems;
  };
}
