import { useEffect, useState } from 'react';
import type { ItemInfo } from '@/api/items/records';
import { pauseExecution } from '@/platform/pauseExecution';
import { preloadPictures } from '@/ui';
import { FILL_MS } from './revealTimes';

/** On a poor connection the capsules open all the same, and the fidgets come when they can. */
const LONGEST_WAIT_MS = 3000;

/** False while the capsules fly and their fidgets, shown in this size, are still on the way: none opens empty. */
export function useFilled(items: readonly Pick<ItemInfo, 'imagePath'>[], size: number): boolean {
  const [isFilled, setIsFilled] = useState(false);
  useEffect(() => {
    const pictures = preloadPictures(
      items.map(({ imagePath }) => imagePath),
      size,
    );
    void Promise.all([
      pauseExecution(FILL_MS),
      Promise.race([pictures, pauseExecution(LONGEST_WAIT_MS)]),
    ]).then(() => setIsFilled(true));
  }, [items, size]);
  return isFilled;
}
