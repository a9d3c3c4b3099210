let last: Promise<unknown> = Promise.resolve();

/** For what follows the check-in dialog: a player can close it before the back end has answered. */
export const awaitCheckInReply = () => last;

export function rememberCheckInRequest(checkIn: Promise<void>) {
  last = checkIn.catch(() => undefined);
  return checkIn;
}
