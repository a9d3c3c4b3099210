import { useHeldEntrance } from './useHeldEntrance';
import { useWaitsLong } from './useWaitsLong';

/** The screen comes with its content instead of empty, unless that would keep the player waiting. */
export function useWholeEntrance(isThere: boolean) {
  const isLong = useWaitsLong(!isThere);
  useHeldEntrance(!isThere && !isLong);
}
