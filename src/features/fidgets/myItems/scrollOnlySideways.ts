import type { GestureResponderEvent } from 'react-native';

interface TouchHistory {
  touchBank: ({ touchActive: boolean; startPageX: number; currentPageX: number } | undefined)[];
}

/** How many points sideways a finger has to move before it scrolls. */
const PULL = 10;

/**
 * Props for the view around a scroll view. A scroll view that still glides when a finger touches it would take the
 * touch at once, and no fidget could be lifted out. With these props it only takes touches that have moved sideways.
 */
export const scrollOnlySideways = {
  onScrollShouldSetResponderCapture(event: GestureResponderEvent) {
    const { touchBank } = (event as unknown as { touchHistory: TouchHistory }).touchHistory;
    const isPulled = touchBank.some(
      (touch) => touch?.touchActive && Math.abs(touch.currentPageX - touch.startPageX) > PULL,
    );
    if (!isPulled) event.stopPropagation();
    return false;
  },
} as object;
