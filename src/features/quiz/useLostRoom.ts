import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';

/** Nobody waits in a room that is no longer there. */
export function useLostRoom(isLost: boolean, leave: () => void) {
  const leaveIt = useEffectEvent(() => {
    alert(i18n.t('TradeRoomGone'));
    leave();
  });
  useEffect(() => {
    if (isLost) leaveIt();
  }, [isLost]);
}
