import type { GestureResponderEvent } from 'react-native';

/**
 * To be called at the end of a touch that has done its work: browsers send a finger's touch once more, as a mouse click, and
 * that would press whatever has just opened there.
 */
export function preventClickAfterTouch(event: GestureResponderEvent) {
  if ('type' in event.nativeEvent && event.nativeEvent.type === 'touchend') event.preventDefault();
}
