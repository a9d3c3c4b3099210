import { expect, it, vi } from 'vitest';
import { keepInMemory } from './keepInMemory';

const refuse = () => Promise.reject(new Error('database or disk is full'));

it('returns the newest value even if the phone is full', async () => {
  const store = keepInMemory({ getItem: async () => 'KR', setItem: refuse, removeItem: refuse });
  expect(await store.getItem('regionCode')).toBe('KR');
  await store.setItem('regionCode', 'US');
  expect(await store.getItem('regionCode')).toBe('US');
  await store.removeItem('regionCode');
  expect(await store.getItem('regionCode')).toBeNull();
});

it('reads a value only once: some phones take half a second to decrypt it', async () => {
  const getItem = vi.fn(async () => 'token');
  const store = keepInMemory({ getItem, setItem: refuse, removeItem: refuse });
  expect([await store.getItem('uidToken'), await store.getItem('uidToken')]).toEqual(['token', 'token']);
  expect(getItem).toHaveBeenCalledTimes(1);
});
