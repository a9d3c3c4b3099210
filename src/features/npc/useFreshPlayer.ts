import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getUserInfo } from '@/session';

/** Quests count on elsewhere in the app: whenever the screen is opened, they are asked for anew. */
export function useFreshPlayer() {
  useFocusEffect(
    useCallback(() => {
      getUserInfo().catch((error: unknown) => console.log('The quests stay as they were:', error));
    }, []),
  );
}
