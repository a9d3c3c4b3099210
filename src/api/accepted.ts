import type { ReplyStatus } from './records';

/** A request that the back end answered with "no". */
export class Refusal extends Error {
  constructor(readonly statusCode: number) {
    super(`The back end refused: ${statusCode}`);
  }
}

/**
 * For requests, or their replies, whose refusals have no texts of their own: they fail like those that never arrived.
 */
export async function accepted<Reply extends ReplyStatus>(request: Promise<Reply> | Reply): Promise<Reply> {
  const reply = await request;
  if (reply.statusCode !== 200 && reply.statusCode !== 201) throw new Refusal(reply.statusCode);
  return reply;
}
