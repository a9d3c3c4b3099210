import type { Unchecked } from '@/api/records';

/** How a game asks the back end about its plays: races or quizzes. */
export interface PlayRequests<Play extends { id: number }> {
  /** Starts one. The answer to a refusal has no `play`. */
  create: (input: { roomId: number }) => Promise<Unchecked<{ play?: { id: number } }>>;
  /** The room's latest one, if the player takes part in it. */
  load: (roomId: number) => Promise<Play | undefined>;
  isOver: (play: Play) => boolean;
}
