import { ITEM_CUBE, ITEM_INVENTORY, ITEM_POP, readShopNews } from '@/features/shop';

/**
 * Whether the shop's button gets its dot: for cubes, POP and display shelves; news of the others are told by cards
 * alone. The POP tab counts only while it is there: else nobody could clear it.
 */
export async function hasShopNews(isPopOpen: boolean) {
  const watched = isPopOpen ? [ITEM_CUBE, ITEM_POP, ITEM_INVENTORY] : [ITEM_CUBE, ITEM_INVENTORY];
  return (await readShopNews(watched)).length > 0;
}
