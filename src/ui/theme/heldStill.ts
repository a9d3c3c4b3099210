import type { ViewStyle } from 'react-native';

/** For what a finger pulls or carries: a browser would scroll the page under it instead. */
export const heldStill: ViewStyle = { touchAction: 'none' };

/** The same with a hand over it for the mouse, of which the toolkit's types know nothing. */
export const grabbable = { ...heldStill, cursor: 'grab' } as object;
