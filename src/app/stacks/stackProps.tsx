import type { ReactElement } from 'react';
import { ScreenBoundary } from './ScreenBoundary';
import { shielded } from './shielded';

/** What the navigators of the signed-in app have in common. */
export const stackProps = {
  layout: shielded,
  screenLayout: ({ children }: { children: ReactElement }) => <ScreenBoundary>{children}</ScreenBoundary>,
};
