import { createContext } from 'react';

/**
 * The key of the tab in sight, in browsers. Tabs that went by the navigator's state instead would stay white after a link has
 * opened them: that state is late.
 */
export const ShownTab = createContext<string | undefined>(undefined);
