import { createContext, useContext, useLayoutEffect } from 'react';

/** Lets a screen that has just been opened wait out of sight. */
export interface Entrance {
  /** Answers how to let it come. Once it is on its way nothing stops it. */
  hold: () => () => void;
}

/** Phones' screens can't wait: there is none. */
export const EntranceContext = createContext<Entrance | undefined>(undefined);

/** The screen comes with its content instead of empty. For moments only: the player has pressed, and sees nothing yet. */
export function useHeldEntrance(isHeld: boolean) {
  const entrance = useContext(EntranceContext);
  useLayoutEffect(() => (isHeld ? entrance?.hold() : undefined), [entrance, isHeld]);
}
