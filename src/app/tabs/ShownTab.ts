import { createContext } from 'react';

/**
 * The key of the tab in sight, in browsers. The navigator's state is late when a link has opened a tab: with it, the tab
 * would stay white.
 */
export const ShownTab = createContext<string | undefined>(undefined);
