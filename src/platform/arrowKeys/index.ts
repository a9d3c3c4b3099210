import type { ArrowKeys } from './contract';

export const arrowKeys: ArrowKeys = { addListener: () => () => undefined };
