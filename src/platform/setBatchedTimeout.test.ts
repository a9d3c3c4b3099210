import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setBatchedTimeout } from './setBatchedTimeout';

beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => void vi.useRealTimers());

it('runs together with another timeout that ends within its slack, or else after the slack', () => {
  const ran: Record<string, number[]> = {};
  const set = (name: string, ms: number, slack?: number) =>
    setBatchedTimeout(() => (ran[name] ??= []).push(Date.now()), ms, slack);
  set('patient', 100, 500);
  set('exact', 300);
  set('late', 301, 200);
  set('called off', 150, 0)();
  vi.advanceTimersByTime(2000);
  expect(ran).toEqual({ patient: [300], exact: [300], late: [501] });
});
