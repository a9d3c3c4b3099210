import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * In browsers, keeps a view from scrolling during a drag. Phones need only `scrollEnabled={false}` for that, so here it does
 * nothing.
 */
export function useNoScrollWhileDragging(_view: RefObject<View | null>, _isHeld: () => boolean) {}
