import { flushSync } from 'react-dom';

/** Makes the change and renders it at once. React alone does so in a later task: the browser may show a frame without it. */
export const renderAtOnce = (change: () => void) => flushSync(change);
