import type { ArrowKeys } from './contract';

const none = () => () => undefined;

export const arrowKeys: ArrowKeys = { addListener: none, follow: none };
