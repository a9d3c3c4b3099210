import type { ArrowKeys } from './contract';

const none = () => () => undefined;

export const arrowKeys: ArrowKeys = { addPressListener: none, addDirectionListener: none };
