import type { ReactElement } from 'react';
import { ScreenBoundary } from './ScreenBoundary';
import { shielded } from './shielded';

/** What the navigators have in common. */
export const stackProps = {
  layout: shielded,
  screenLayout: ({ children }: { children: ReactElement }) => <ScreenBoundary>{children}</ScreenBoundary>,
};
