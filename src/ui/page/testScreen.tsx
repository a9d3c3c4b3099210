import { NavigationContext } from '@react-navigation/native';
import type { ContextType, PropsWithChildren } from 'react';

/** For tests of hooks: a screen that others can cover. */
export function createTestScreen() {
  const listeners = { blur: () => {}, focus: () => {} };
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: 'blur' | 'focus', listener: () => void) {
      listeners[event] = listener;
      return () => {};
    },
  } as unknown as ContextType<typeof NavigationContext>;
  return {
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
    ),
    cover(isCovered: boolean) {
      isFocused = !isCovered;
      listeners[isCovered ? 'blur' : 'focus']();
    },
  };
}

export const comeBackToApp = () => void document.dispatchEvent(new Event('visibilitychange'));
