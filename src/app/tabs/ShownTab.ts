import { createContext } from 'react';

/**
 * The key of the tab in sight, in browsers. The navigator's own state comes late when a link names the tab: a scene that
 * went by it stayed white.
 */
export const ShownTab = createContext<string | undefined>(undefined);
