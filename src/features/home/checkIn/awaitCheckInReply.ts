let last: Promise<unknown> = Promise.resolve();

/** The back end offers the roulette only after the check-in, whose dialog a player can close before the request is answered. */
export const awaitCheckInReply = () => last;

export function rememberCheckInRequest(checkIn: Promise<void>) {
  last = checkIn.catch(() => undefined);
  return checkIn;
}
