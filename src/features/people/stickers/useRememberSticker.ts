import { useRef } from 'react';
import type { Emoticon } from '@/api/shop/records';
import { auth } from '@/session';
import { recordRecentEmoticons } from './recordRecentEmoticons';

/** Remembers the stickers that a screen sends, one after another. Sending does not wait for this. */
export function useRememberSticker() {
  // Empty before the first sticker: `recordRecentEmoticons` then goes on with the list stored on the device.
  const recent = useRef<Promise<readonly string[]>>(Promise.resolve([]));
  return (sticker: Emoticon) => {
    const { uid } = auth.getState().userInfo;
    recent.current = recent.current.then((keys) =>
      recordRecentEmoticons(keys, sticker, uid).catch((error: unknown) => {
        console.log('The sticker is not remembered:', error);
        return keys;
      }),
    );
  };
}
