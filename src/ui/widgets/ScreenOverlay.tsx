import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { FrameOverlay, type FrameOverlayProps } from '@/platform/frame';

/** An overlay that belongs to its screen: it waits while another one lies above, opened by a pressed notification, say. */
export function ScreenOverlay(props: FrameOverlayProps) {
  // Some lie outside of all screens.
  const navigation = use(NavigationContext);
  const follow = useCallback(
    (onChange: () => void) => {
      const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  const isOnTop = useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
  return isOnTop && <FrameOverlay {...props} />;
}
