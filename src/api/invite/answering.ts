import type { InviteInfo } from './records';

/** Invitations whose answer is on its way. */
export const answering = new Set<number>();

/** A list that is asked for meanwhile still names them. */
export const isUnanswered = ({ id }: InviteInfo) => !answering.has(id);
