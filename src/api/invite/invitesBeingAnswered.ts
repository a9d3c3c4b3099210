import type { InviteInfo } from './records';

/** The ids of invitations that the player has just accepted or declined: the back end may not know yet. */
export const invitesBeingAnswered = new Set<number>();

/** Filters lists from the back end: they may still have an invitation that the player has just answered. */
export const isUnanswered = ({ id }: InviteInfo) => !invitesBeingAnswered.has(id);
