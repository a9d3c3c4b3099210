let last: Promise<unknown> = Promise.resolve();

/** Settles when the latest check-in has brought its reward or failed: the player may have closed the dialog before. */
export const awaitCheckInReply = () => last;

export function rememberCheckInRequest(checkIn: Promise<void>) {
  last = checkIn.catch(() => undefined);
  return checkIn;
}
