import type { GestureResponderEvent } from 'react-native';

export type TouchHandler = (event: GestureResponderEvent) => void;

/** Props by which a view reports every touch, also one that another view handles. */
export const touchHandlers = (onTouchStart?: TouchHandler, onTouchEnd?: TouchHandler) => ({
  onTouchStart,
  onTouchEnd,
});
