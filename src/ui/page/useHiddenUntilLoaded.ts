import { useDelayedEntrance } from './useDelayedEntrance';
import { useWaitsLong } from './useWaitsLong';

/** Hides a new screen until its content is there. If that takes longer than a moment, it appears without the content. */
export function useHiddenUntilLoaded(isLoaded: boolean) {
  const isLong = useWaitsLong(!isLoaded);
  useDelayedEntrance(!isLoaded && !isLong);
}
