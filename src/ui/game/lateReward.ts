import { createListeners } from '@/platform/createListeners';

/** Calls its listeners when a play's reward came late, after a lost connection: by then its player is in the lobby again. */
export const lateReward = createListeners<[]>();
