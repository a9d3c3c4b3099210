import type { GestureResponderEvent } from 'react-native';

export type TouchHandler = (event: GestureResponderEvent) => void;

/** Props by which a view on a phone reports every touch, also one that another view handles. Browsers need pointer events. */
export const touchHandlers = (onTouchStart?: TouchHandler, onTouchEnd?: TouchHandler) => ({
  onTouchStart,
  onTouchEnd,
});
