import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Does nothing: unlike browsers, phones stop scrolling as soon as `scrollEnabled` of the scroll view is false. */
export function useHeldTouch(_view: RefObject<View | null>, _isHeld: () => boolean) {}
