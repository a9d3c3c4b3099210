/** In browsers, also renders the change at once. On phones just makes it: they draw all changes of one moment together. */
export const renderAtOnce = (change: () => void) => change();
