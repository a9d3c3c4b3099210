import { createListeners } from '@/platform/createListeners';

/** Tells that a play was paid whose end had waited for the line: by then its player is in the lobby again. */
export const latePay = createListeners<[]>();
