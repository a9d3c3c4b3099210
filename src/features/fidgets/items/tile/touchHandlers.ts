import type { GestureResponderEvent } from 'react-native';

export type TouchHandler = (event: GestureResponderEvent) => void;

/** The props that tell a view's owner of every touch, whoever else answers it. */
export const touchHandlers = (onTouchStart?: TouchHandler, onTouchEnd?: TouchHandler) => ({
  onTouchStart,
  onTouchEnd,
});
