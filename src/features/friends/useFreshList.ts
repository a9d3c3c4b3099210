import { useEffect, useEffectEvent, useRef } from 'react';
import { onFriendNews } from '@/session';

/** Keeps a list of friends or requests true: it is renewed when it comes into sight again and when others change it. */
export function useFreshList(isShown: boolean, refresh: () => unknown) {
  const handleNews = useEffectEvent(refresh);
  const wasHidden = useRef(false);
  useEffect(() => {
    if (isShown && wasHidden.current) handleNews();
    wasHidden.current = !isShown;
  }, [isShown]);
  useEffect(() => onFriendNews(() => void handleNews()), []);
}
