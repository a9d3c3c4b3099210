import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones stop scrolling by the scroll view's own switch. */
export function useHeldTouch(_view: RefObject<View | null>, _isHeld: () => boolean) {}
