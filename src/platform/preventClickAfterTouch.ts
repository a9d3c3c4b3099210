import type { GestureResponderEvent } from 'react-native';

/**
 * Call this when a touch ends: browsers send a mouse click after it, which would press whatever the touch has just opened
 * there.
 */
export function preventClickAfterTouch(event: GestureResponderEvent) {
  if ('type' in event.nativeEvent && event.nativeEvent.type === 'touchend') event.preventDefault();
}
