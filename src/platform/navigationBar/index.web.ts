import type { NavigationBar } from './contract';

export type { NavigationBar } from './contract';

/** Does nothing: a browser page has no bar with system buttons. */
export const navigationBar: NavigationBar = { setColor() {}, hide() {}, show() {} };
