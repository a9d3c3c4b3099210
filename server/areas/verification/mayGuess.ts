import { setTimeout as pause } from 'node:timers/promises';
import type { Caller } from '../../frame/endpoint.ts';
import { countTry } from '../../frame/countTry.ts';
import { HOUR } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';

const TRIES = { span: HOUR, free: 10, most: 60 };

/**
 * Each code takes few tries, but somebody could have codes sent to many addresses and guess at all of them: after a
 * while every try has to wait, and in the end (false) there are no more for an hour.
 */
export async function mayGuess({ store, caller }: { store: Store; caller: Caller }): Promise<boolean> {
  const tries = countTry(store, `guess:${caller.address}`, TRIES.span);
  if (tries > TRIES.free) await pause(1000);
  return tries <= TRIES.most;
}
