import { expect, it } from 'vitest';
import { askParty } from './askParty';
import { HttpFailure } from './BaseAPI';
import type { Unchecked } from './records';

type Calendar = Unchecked<{ days: number[] }>;

it.each<[string, () => Promise<Calendar>, number | undefined]>([
  ['an answer with the calendar', async () => ({ statusCode: 200, days: [] }), undefined],
  ['the local status for it', async () => ({ statusCode: 410 }), 410],
  ['another refusal', async () => ({ statusCode: 404 }), 410],
  ['an HTTP error', () => Promise.reject(new HttpFailure(404, '')), 410],
  ['a success without the calendar', async () => ({ statusCode: 200, days: null }) as never, 410],
  ['a fault of the back end', async () => ({ statusCode: 500 }), 500],
])('knows whether a party is over by %s', async (_, request, refusal) => {
  const asked = askParty(request(), 'days');
  if (refusal) await expect(asked).rejects.toMatchObject({ statusCode: refusal });
  else expect(await asked).toMatchObject({ days: [] });
});
