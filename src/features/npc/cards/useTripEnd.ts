import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { NpcAPI } from '@/api/npc';
import type { ServerTime } from '@/api/records';
import { isTripClaimable, setCanClaimOfflineReward } from '@/session';

/** When the fidget on a bubble trip is back; asked for whenever the screen is opened. */
export function useTripEnd(): ServerTime | undefined {
  const [endsAt, setEndsAt] = useState<ServerTime>();
  useFocusEffect(
    useCallback(() => {
      NpcAPI.checkOfflineReward().then(
        (state) => {
          setEndsAt(state.userOfflineRewardInfo?.endedAt);
          setCanClaimOfflineReward(isTripClaimable(state));
        },
        (error: unknown) => console.log('Nobody knows where the bubble is:', error),
      );
    }, []),
  );
  return endsAt;
}
