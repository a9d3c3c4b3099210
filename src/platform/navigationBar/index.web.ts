import type { NavigationBar } from './contract';

export type { NavigationBar } from './contract';

/** A browser page has no such bar. */
export const navigationBar: NavigationBar = { setColor() {}, hide() {}, show() {} };
