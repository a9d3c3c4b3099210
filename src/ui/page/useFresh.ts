import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { onReturn } from '@/platform/onReturn';
import type { Unsubscribe } from '@/platform/Unsubscribe';
import { useReturn } from './useReturn';
import { useShownAgain } from './useShownAgain';

interface FreshOptions {
  /** Of a `KeptView`: it is renewed when it comes back into sight, too. */
  isShown?: boolean;
  /** Tells when others have changed it: `onFriendNews`, for example. */
  news?: (act: () => void) => Unsubscribe;
  /** Where nobody tells: after so many milliseconds, while the player looks at it. */
  every?: number;
}

/**
 * Keeps what a page shows true: `refresh` runs whenever the player comes back to its screen or to the app, and when others
 * have changed something. Loading it at the opening is the page's own.
 */
export function useFresh(refresh: () => unknown, { isShown = true, news, every }: FreshOptions = {}) {
  const navigation = useNavigation();
  useReturn(() => isShown && refresh());
  useShownAgain(isShown, refresh);
  const handleNews = useEffectEvent(() => void refresh());
  // Below other screens there is time until the player comes back.
  const renewInSight = useEffectEvent(async () => {
    if (isShown && navigation.isFocused()) await refresh();
  });
  useEffect(() => onReturn(() => void renewInSight()), []);
  useEffect(() => news?.(() => handleNews()), [news]);
  useEffect(() => {
    if (!every) return;
    let isRenewing = false;
    const renew = async () => {
      // On a slow line it would begin anew again and again, and never end.
      if (isRenewing || AppState.currentState === 'background') return;
      isRenewing = true;
      await renewInSight().finally(() => (isRenewing = false));
    };
    const timer = setInterval(() => void renew(), every);
    return () => clearInterval(timer);
  }, [every]);
}
