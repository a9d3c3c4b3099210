import { Platform, type GestureResponderEvent, type ViewProps } from 'react-native';

interface TouchRecord {
  touchActive: boolean;
  startPageX: number;
  startPageY: number;
  currentPageX: number;
  currentPageY: number;
}

/** How many points sideways a finger has to move before it scrolls. */
const PULL = 10;

/** How far each finger on the screen has moved since it came down. */
function movesOf(event: GestureResponderEvent) {
  const { touchBank } = (event as unknown as { touchHistory: { touchBank: (TouchRecord | undefined)[] } })
    .touchHistory;
  return touchBank.flatMap((touch) =>
    touch?.touchActive
      ? {
          x: Math.abs(touch.currentPageX - touch.startPageX),
          y: Math.abs(touch.currentPageY - touch.startPageY),
        }
      : [],
  );
}

/**
 * Props for the view around a scroll view. A scroll view that still glides when a finger touches it would take the
 * touch at once, and no fidget could be lifted out. With these props it only takes touches that have moved sideways.
 */
export const scrollOnlySideways = {
  onScrollShouldSetResponderCapture(event: GestureResponderEvent) {
    if (!movesOf(event).some(({ x }) => x > PULL)) event.stopPropagation();
    return false;
  },
} as object;

/**
 * Props for the view around the tiles in the scroll view. On Android, a scroll view takes a finger as soon as it is 8 points to
 * the side, even if it lifts a fidget out at a slant. So the tiles keep their touches from the scroll view (`ItemComponent`),
 * and the view with these props gives it those that go more sideways than up: it takes them over from the tile. A finger that
 * already carries a fidget stays with it, also when another finger has left the screen.
 */
export const scrolledSideways = (isCarrying: () => boolean): ViewProps =>
  Platform.OS === 'android'
    ? {
        onMoveShouldSetResponderCapture: (event) =>
          !isCarrying() && movesOf(event).some(({ x, y }) => x > PULL && x > y),
      }
    : {};
