import { storage } from '@/platform/storage';

export const ITEM_CUBE = 0;
export const ITEM_POP = 1;
export const ITEM_INVENTORY = 2;
export const ITEM_EMOTICON = 3;
export const ITEM_AVATAR = 4;

/** The tabs' names in notices about the shop, in the order of the ids above. */
export const SHOP_ITEM_LIST = ['cube', 'pop', 'inventory', 'emoticon', 'avatar'] as const;

/** Where the device keeps "true" while a tab has something that the player has not looked at. */
export const shopNewsKey = (tabWord: string) => `notice_shop_${tabWord}`;

/** Those of the tabs that have something new. */
export async function readShopNews(tabs: readonly number[]): Promise<number[]> {
  const marks = await Promise.all(tabs.map((tab) => storage.getItem(shopNewsKey(SHOP_ITEM_LIST[tab] ?? ''))));
  return tabs.filter((_, at) => marks[at] === 'true');
}
