import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ServerTime } from '@/api/records';
import { loadTrip, unclaimedTrip, useAuth } from '@/session';

/** When the fidget on a bubble trip is back; asked for whenever the screen is opened. */
export function useTripEndTime(): ServerTime | undefined {
  useFocusEffect(
    useCallback(() => {
      loadTrip().catch((error: unknown) => console.log('Nobody knows where the bubble is:', error));
    }, []),
  );
  return useAuth(({ tripState }) => tripState && unclaimedTrip(tripState)?.endedAt);
}
