import { createListeners } from '@/platform/createListeners';

/** Tells that a play's reward came late, after a lost connection: by then its player is in the lobby again. */
export const lateReward = createListeners<[]>();
