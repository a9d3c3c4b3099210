import type { ReplyStatus } from './records';

const DONE = [200, 201];

/** For requests that know no refusal with a text of its own: one then fails as a lost connection does. */
export async function requireSuccess<Reply extends ReplyStatus>(request: Promise<Reply>): Promise<Reply> {
  const reply = await request;
  if (!DONE.includes(reply.statusCode)) throw new Error(`The request was refused: ${reply.statusCode}`);
  return reply;
}
