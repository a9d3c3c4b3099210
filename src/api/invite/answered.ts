import type { InviteInfo } from './records';

/** Invitations that the player has answered here. */
export const answered = new Set<number>();

/** A list that was asked for before the answer has arrived still names it. */
export const isUnanswered = ({ id }: InviteInfo) => !answered.has(id);
