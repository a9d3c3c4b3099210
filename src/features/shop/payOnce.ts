import { createRequestKey } from '@/api/BaseAPI';

const unanswered = new Map<string, string>();

/**
 * Sends a request that costs something. One whose answer was lost may have been paid: the same wish, pressed again, is
 * still the same purchase and costs nothing more.
 */
export async function payOnce<Reply>(wish: string, send: (requestKey: string) => Promise<Reply>) {
  const key = unanswered.get(wish) ?? createRequestKey();
  unanswered.set(wish, key);
  const reply = await send(key);
  unanswered.delete(wish);
  return reply;
}
