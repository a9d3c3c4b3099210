import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** While held, a finger that already lies on the view no longer scrolls it: the browser is told at each move. */
export function useHeldScroll(view: RefObject<View | null>, isHeld: boolean) {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isHeld || !element) return;
    const refuse = (event: TouchEvent) => event.preventDefault();
    element.addEventListener('touchmove', refuse, { passive: false });
    return () => element.removeEventListener('touchmove', refuse);
  }, [view, isHeld]);
}
