import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { resetToTabs } from '@/session';

/** Tells that there is no such room, or no more, and leads out of it. */
export function RoomGone({ onLeave = resetToTabs }: { onLeave?: () => void }) {
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    alert(i18n.t('TradeRoomGone'));
    leave();
  }, []);
  return null;
}
