import type { Emoticon } from '@/api/shop/records';
import { storage } from '@/platform/storage';
import { keyOf, parseKeys, recentKey, withRecent } from './recentEmoticons';

/**
 * Remembers a sticker that was sent and answers the new list, which the caller hands over with the next one. An empty
 * list stands for what the device remembers.
 */
export async function recordRecentEmoticons(
  recent: readonly string[],
  sticker: Emoticon,
  uid: number,
): Promise<readonly string[]> {
  const stored = parseKeys(await storage.getItem(recentKey(uid)));
  const keys = withRecent(recent.length ? recent : stored, keyOf(sticker));
  storage
    .setItem(recentKey(uid), JSON.stringify(keys))
    .catch((error: unknown) => console.log('The sticker is not remembered:', error));
  return keys;
}
