/**
 * Of a play that nobody has jumped in yet: the answer got lost, or the player has left before the first jump. The next
 * start gets that play, since its heart is paid.
 */
export const unplayed: { key?: string } = {};
