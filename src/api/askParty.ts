import { asRefusal } from './asRefusal';
import { PARTY_OVER, type ReplyStatus, type Unchecked } from './records';
import { Refusal, throwIfRefused } from './throwIfRefused';

/**
 * For what a party's page loads. Once the party has ended, the local back end refuses with `PARTY_OVER`; others may refuse with
 * another status, or answer without `part`. All of this becomes the same `Refusal`, with which the page says that the party is
 * over: otherwise it would offer another try for ever. A status from 500 on is a fault of the back end, after which a try may help.
 */
export async function askParty<Reply>(
  request: Promise<Unchecked<Reply>>,
  part?: keyof Reply,
): Promise<Reply & ReplyStatus> {
  try {
    const reply = await throwIfRefused(request.catch(asRefusal) as Promise<Unchecked<Reply>>);
    if (part === undefined || (reply[part] !== undefined && reply[part] !== null)) return reply;
  } catch (error) {
    if (!(error instanceof Refusal) || error.statusCode >= 500) throw error;
  }
  throw new Refusal(PARTY_OVER);
}
