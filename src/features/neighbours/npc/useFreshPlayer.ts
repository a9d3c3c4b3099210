import { useEffect } from 'react';
import { refreshPlayer } from '@/session';
import { useFresh } from '@/ui/page';

/** Quests count on elsewhere in the app, and a night in the background brings new ones. */
export function useFreshPlayer() {
  useEffect(refreshPlayer, []);
  useFresh(refreshPlayer);
}
