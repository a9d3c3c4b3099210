import type { ReactElement, ReactNode } from 'react';
import { TouchShield } from '@/platform/TouchShield';

interface StackLayoutProps {
  state: { index: number; routes: readonly { key: string }[] };
  children: ReactNode;
}

/** The layout of every stack: when another screen comes on top, a shield blocks presses on all of it for a moment. */
export const shielded = ({ state, children }: StackLayoutProps): ReactElement => (
  <>
    {children}
    <TouchShield screen={state.routes[state.index]?.key ?? ''} />
  </>
);
