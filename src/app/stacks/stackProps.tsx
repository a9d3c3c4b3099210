import type { ReactElement } from 'react';
import { ScreenBoundary } from './ScreenBoundary';
import { shieldedLayout } from './shieldedLayout';

/** What the navigators have in common. `shieldedLayout` keeps a new screen from getting presses meant for the previous one. */
export const stackProps = {
  layout: shieldedLayout,
  screenLayout: ({ children }: { children: ReactElement }) => <ScreenBoundary>{children}</ScreenBoundary>,
};
