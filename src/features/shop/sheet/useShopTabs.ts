import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';
import { auth } from '@/session';
import { ITEM_POP, readShopNews, SHOP_ITEM_LIST, shopNewsKey } from '../shopTabs';
import { shopPages } from './shopPages';

/** The tabs of one visit: the chosen one, those already looked at, and which of the others have something new. */
export function useShopTabs(initialItem: number) {
  const [pages] = useState(() => {
    const isPopOpen = auth.getState().homeData.shop.popOpen;
    return shopPages.filter(({ id }) => id !== ITEM_POP || isPopOpen);
  });
  const [selected, setSelected] = useState(initialItem);
  const [visited, setVisited] = useState<readonly number[]>([initialItem]);
  const [news, setNews] = useState<readonly number[]>([]);
  useEffect(() => {
    const look = async () => {
      const tabWord = SHOP_ITEM_LIST[selected];
      // The player now looks at this tab: it has nothing new any more.
      if (tabWord) await storage.setItem(shopNewsKey(tabWord), 'false');
      setNews(await readShopNews(pages.map(({ id }) => id)));
    };
    look().catch((error: unknown) => console.log('The news of the shop could not be read:', error));
  }, [pages, selected]);
  const select = (id: number) => {
    setSelected(id);
    if (!visited.includes(id)) setVisited([...visited, id]);
  };
  return { pages, selected, visited, news, select };
}
