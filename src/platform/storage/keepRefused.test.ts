import { expect, it } from 'vitest';
import { keepRefused } from './keepRefused';

it('returns the newest value even if the phone is full', async () => {
  const values = new Map([['regionCode', 'KR']]);
  const refuse = () => Promise.reject(new Error('database or disk is full'));
  const store = keepRefused({
    getItem: async (key) => values.get(key) ?? null,
    setItem: refuse,
    removeItem: refuse,
  });
  expect(await store.getItem('regionCode')).toBe('KR');
  await store.setItem('regionCode', 'US');
  expect(await store.getItem('regionCode')).toBe('US');
  await store.removeItem('regionCode');
  expect(await store.getItem('regionCode')).toBeNull();
});
