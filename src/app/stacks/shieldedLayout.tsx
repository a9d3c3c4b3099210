import type { ReactElement, ReactNode } from 'react';
import { TouchShield } from '@/platform/TouchShield';

interface StackLayoutProps {
  state: { index: number; routes: readonly { key: string }[] };
  children: ReactNode;
}

/** The layout of every stack: when its top screen changes, a shield catches presses that were meant for the previous one. */
export const shieldedLayout = ({ state, children }: StackLayoutProps): ReactElement => (
  <>
    {children}
    <TouchShield contentId={state.routes[state.index]?.key ?? ''} />
  </>
);
