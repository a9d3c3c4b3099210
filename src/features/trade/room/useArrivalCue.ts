import { useEffect } from 'react';
import type { TradeRoom } from '@/api/trades/protocol';
import { TradeStatus } from '@/api/trades/records';
import { haptics } from '@/platform/haptics';
import { IMAGE_CDN_URL } from '@/platform/settings';
import { useSound } from '@/ui';

/** The host hears and feels that somebody has sat down. */
export function useArrivalCue(room: TradeRoom) {
  const sound = useSound(`${IMAGE_CDN_URL}/sounds/success.mp3`);
  useEffect(
    () =>
      room.state.subscribe(({ tradeStatus }, before) => {
        const hasCome = before.tradeStatus === TradeStatus.NotStart && tradeStatus === TradeStatus.Trading;
        if (!hasCome || !room.isHost()) return;
        haptics.trigger('impactMedium');
        sound.play();
      }),
    [room, sound],
  );
}
