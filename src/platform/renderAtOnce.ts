/** Makes the change. Only browsers also have to render it at once: phones draw all changes of one moment together. */
export const renderAtOnce = (change: () => void) => change();
