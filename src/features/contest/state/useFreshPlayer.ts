import { useActive } from '@/ui';
import { useReturn } from '@/ui/page';
import { refreshPlayer } from './loadContest';

/** Keeps votes and rights true for a player who comes back, from verifying a number or from another day. */
export function useFreshPlayer() {
  useReturn(refreshPlayer);
  useActive(refreshPlayer);
}
