import type { KeyPress } from './KeyPress';

/** A phone's return key begins a new line. */
export const isSendKey = (_event: KeyPress) => false;
