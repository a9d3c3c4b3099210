import type { Unsubscribe } from '../Unsubscribe';

/** Left and right on a browser's keyboard, wherever the focus is; a phone has none. */
export interface ArrowKeys {
  addListener(listener: (direction: 'left' | 'right') => void): Unsubscribe;
}
