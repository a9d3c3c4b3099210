/** The player whose session a request was sent in has left. Nobody is there to be told: see `tellFailure`. */
export class SessionEnded extends Error {
  constructor() {
    super('the session of this request has ended');
  }
}
