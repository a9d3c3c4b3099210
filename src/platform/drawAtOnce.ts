/** Only makes the change: phones draw all changes of one moment together. */
export const drawAtOnce = (change: () => void) => change();
