/** The session in which a request was sent has ended. `tellFailure` shows no alert for it: the player knows already. */
export class SessionEnded extends Error {
  constructor() {
    super('the session of this request has ended');
  }
}
