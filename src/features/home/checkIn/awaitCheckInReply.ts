let last: Promise<unknown> = Promise.resolve();

/** To wait for before asking for the roulette: the back end offers none until the check-in is done, and the player may close its dialog earlier. */
export const awaitCheckInReply = () => last;

export function rememberCheckInRequest(checkIn: Promise<void>) {
  last = checkIn.catch(() => undefined);
  return checkIn;
}
