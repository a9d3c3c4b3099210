import { SHOP_ITEM_LIST, shopNewsKey } from '@/features/shop';
import { storage } from '@/platform/storage';

/** Cubes, POP and display shelves: news of the others are told by cards alone. */
const watched = SHOP_ITEM_LIST.slice(0, 3);

/** Whether the shop's button gets its dot. The POP tab counts only while it is there: else nobody could clear it. */
export async function hasShopNews(isPopOpen: boolean) {
  const tabs = watched.filter((tab) => tab !== 'pop' || isPopOpen);
  const marks = await Promise.all(tabs.map((tab) => storage.getItem(shopNewsKey(tab))));
  return marks.includes('true');
}
