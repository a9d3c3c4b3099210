import { expect, it, vi } from 'vitest';
import { LostForGood } from '@/api/lostConnection';
import { PARTY_OVER } from '@/api/records';
import { Refusal } from '@/api/throwIfRefused';
import { alert } from '@/platform/alert';
import { tellAndLeave } from './tellAndLeave';

vi.mock('@/platform/alert');

it.each([
  ['may have given a prize', new LostForGood(), /^The connection was lost/],
  ['takes nothing', new Refusal(400), /^No coins$/],
  ['is closed', new Refusal(PARTY_OVER), /over/],
  ['has failed', new Error(), /^An unexpected error/],
])('tells a player that the machine %s, and leads out', (_, error, title) => {
  const leave = vi.fn();
  tellAndLeave(error, 'No coins', leave);
  const [shown, , buttons] = vi.mocked(alert).mock.lastCall ?? [];
  expect(shown).toMatch(title);
  buttons?.[0]?.onPress?.();
  expect(leave).toHaveBeenCalledOnce();
});
