import type { GestureResponderEvent } from 'react-native';

export type TouchHandler = (event: GestureResponderEvent) => void;

/** Pointer events: a mouse sends no touches, and a browser's touch event does not say where on the page it is. */
export const touchHandlers = (onTouchStart?: TouchHandler, onTouchEnd?: TouchHandler): object => ({
  onPointerDown: onTouchStart,
  onPointerUp: onTouchEnd,
});
