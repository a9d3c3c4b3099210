import { createContext } from 'react';

/**
 * The key of the tab in sight, in browsers. `useNavigationState` changes too late for this: a tab that a link opens would stay
 * white.
 */
export const ShownTab = createContext<string | undefined>(undefined);
