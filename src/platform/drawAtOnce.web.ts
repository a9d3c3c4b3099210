import { flushSync } from 'react-dom';

/** Left alone, React draws in a task of its own, and the browser may put a frame before it. */
export const drawAtOnce = (change: () => void) => flushSync(change);
