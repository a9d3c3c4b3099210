import { expect, it } from 'vitest';
import type { NpcInfo } from '@/api/npc/records';
import { cardsOf, nextChange } from './cardsOf';

const npc = (startAt?: string, endAt?: string, id = 1): NpcInfo => ({
  id,
  title: 'Dodo',
  description: 'Swaps',
  imagePath: '/card.png',
  profileImagePath: '/face.png',
  startAt,
  endAt,
  isLimit: false,
});

it('shows characters from their start to their end in Korean time, both included', () => {
  const npcs = {
    SecretCode: npc('2025-08-01T00:00:00', '2025-08-31T00:00:00'),
    NpcTrade: npc('2025-08-20T00:00:00', '2025-09-30T00:00:00'),
    EventNpcTrade: [npc('2025-10-01T00:00:00', '2025-10-31T00:00:00')],
  };
  const at = (korean: string) => Date.parse(`${korean}+09:00`);
  const kinds = (now: number) => cardsOf(npcs, now).map(({ kind }) => kind);

  expect(kinds(at('2025-08-19T23:59:59'))).toEqual(['SecretCode']);
  expect(nextChange(npcs, at('2025-08-19T23:59:59'))).toBe(at('2025-08-20T00:00:00'));
  const end = at('2025-08-31T00:00:00');
  expect([kinds(end), kinds(end + 1)]).toEqual([['SecretCode', 'NpcTrade'], ['NpcTrade']]);
  expect(nextChange(npcs, end)).toBe(end + 1);
});

it('shows the characters of events before the permanent ones, and the newest event first', () => {
  const always = (id: number) => npc(undefined, undefined, id);
  const npcs = { SecretCode: always(9), EventNpcTrade: [always(7), always(12)] };
  const cards = cardsOf(npcs, 0);
  expect(cards.map(({ info }) => info.id)).toEqual([12, 7, 9]);
  expect(nextChange(npcs, 0)).toBe(Infinity);
});

it('skips characters that are missing from the answer', () => {
  const [keeper, guest] = [npc(undefined, undefined, 4), npc(undefined, undefined, 12)];
  const npcs = { SecretCode: null, NpcTrade: keeper, EventNpcTrade: [null, guest] };
  expect(cardsOf(npcs, 0).map(({ info }) => info.id)).toEqual([12, 4]);
  for (const noGuests of [null, {} as never])
    expect(cardsOf({ ...npcs, EventNpcTrade: noGuests }, 0).map(({ info }) => info.id)).toEqual([4]);
  expect(nextChange(npcs, 0)).toBe(Infinity);
});
