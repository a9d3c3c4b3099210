import { useEffect } from 'react';
import { getUserInfo } from '@/session';
import { useFresh } from '@/ui/page';

const refresh = () =>
  getUserInfo().catch((error: unknown) => console.log('The quests stay as they were:', error));

/** Quests count on elsewhere in the app, and a night in the background brings new ones. */
export function useFreshPlayer() {
  useEffect(() => void refresh(), []);
  useFresh(refresh);
}
