import { asRefusal } from './asRefusal';
import { GONE, type Unchecked } from './records';
import { throwIfRefused } from './throwIfRefused';

/**
 * Like `throwIfRefused`, but also returns the answer `GONE`, for requests about players, invitations or friend requests that may
 * not be there any more. Some back ends say so with an HTTP error.
 */
export async function acceptGone<Reply>(request: Promise<Unchecked<Reply>>): Promise<Unchecked<Reply>> {
  const reply = (await request.catch(asRefusal)) as Unchecked<Reply>;
  return reply.statusCode === GONE ? reply : throwIfRefused(reply);
}
