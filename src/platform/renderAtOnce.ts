/** Only makes the change: unlike browsers, phones draw all changes of one moment together by themselves. */
export const renderAtOnce = (change: () => void) => change();
