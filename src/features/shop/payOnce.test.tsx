import { expect, it, vi } from 'vitest';
import { payOnce } from './payOnce';

it('is still the same purchase until it is answered, and a new one after that', async () => {
  const send = vi.fn(async (key: string) => key);
  send.mockRejectedValueOnce(new Error('no answer'));
  await expect(payOnce('pop 1', send)).rejects.toThrow();
  const other = await payOnce('pop 2', send);
  const second = await payOnce('pop 1', send);
  const third = await payOnce('pop 1', send);
  expect(second).toBe(send.mock.calls[0]?.[0]);
  expect(new Set([other, second, third]).size).toBe(3);
});
