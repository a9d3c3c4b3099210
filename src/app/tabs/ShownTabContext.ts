import { createContext } from 'react';

/**
 * The route key of the tab that the player sees. Only browsers set it: there `useNavigationState` changes too late, and a tab
 * that a link opens would stay white.
 */
export const ShownTabContext = createContext<string | undefined>(undefined);
