/** Phones gather what changes at one moment by themselves. */
export const drawAtOnce = (change: () => void) => change();
