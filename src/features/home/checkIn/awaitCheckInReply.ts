let last: Promise<unknown> = Promise.resolve();

/** The roulette is offered only after this: a player can close the check-in dialog before the back end has answered. */
export const awaitCheckInReply = () => last;

export function rememberCheckInRequest(checkIn: Promise<void>) {
  last = checkIn.catch(() => undefined);
  return checkIn;
}
