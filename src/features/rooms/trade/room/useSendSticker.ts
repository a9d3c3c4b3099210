import { useCallback, useState } from 'react';
import type { Emoticon } from '@/api/shop/records';
import type { TradeRoom } from '@/api/trades/protocol';
import { useRememberSticker } from '@/features/people/stickers';
import type { ShownSticker } from '../board';

/** The player's own sticker: shown at once, and sent to the partner. */
export function useSendSticker(room: TradeRoom) {
  const [sticker, setSticker] = useState<ShownSticker | null>(null);
  const remember = useRememberSticker();
  const sendSticker = (emoticon: Emoticon) => {
    const { imagePath: imageUrl, name } = emoticon;
    remember(emoticon);
    setSticker({ id: String(Date.now()), imageUrl, name });
    room.sendEmoticon({ imageUrl, name });
  };
  const hideSticker = useCallback(() => setSticker(null), []);
  return { sticker, sendSticker, hideSticker };
}
