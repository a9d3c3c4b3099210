import { HttpFailure } from './BaseAPI';
import type { ReplyStatus } from './records';

/** The request came too slowly, or too many came: the next one may work. */
const TRY_AGAIN = [408, 429];

/**
 * For the `catch` of a request that some back ends refuse with an HTTP error, in place of an answer that says so: turns the error
 * into such an answer. Other failures, and those of the back end itself (500 and above), are thrown again.
 */
export function asRefusal(error: unknown): ReplyStatus {
  if (error instanceof HttpFailure && error.status < 500 && !TRY_AGAIN.includes(error.status))
    return { statusCode: error.status };
  throw error;
}

/** An endpoint that some back ends refuse with an HTTP error: its method then returns an answer that says so, too. */
export const refusable = <Input extends unknown[], Reply>(call: (...input: Input) => Promise<Reply>) =>
  ((...input) => call(...input).catch(asRefusal)) as typeof call;
