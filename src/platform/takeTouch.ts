import type { GestureResponderEvent } from 'react-native';

/**
 * For the end of a touch that has done its work: browsers tell a finger's touch once more, as a mouse's, and that would
 * press whatever has just opened there.
 */
export function takeTouch(event: GestureResponderEvent) {
  if ('type' in event.nativeEvent && event.nativeEvent.type === 'touchend') event.preventDefault();
}
