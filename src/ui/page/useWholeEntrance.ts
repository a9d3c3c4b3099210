import { useHeldEntrance } from './useHeldEntrance';
import { useWaitsLong } from './useWaitsLong';

/** The screen comes with its content, unless that keeps the player waiting: answers whether it does. */
export function useWholeEntrance(isThere: boolean) {
  const isLong = useWaitsLong(!isThere);
  useHeldEntrance(!isThere && !isLong);
  return isLong;
}
