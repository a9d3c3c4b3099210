import { expect, it } from 'vitest';
import { createBrowserStore } from './createBrowserStore';

function createStorage() {
  const values = new Map<string, string>();
  return {
    isFull: false,
    values,
    getItem: (key: string) => values.get(key) ?? null,
    removeItem: (key: string) => void values.delete(key),
    setItem(key: string, value: string) {
      if (this.isFull) throw new DOMException('full', 'QuotaExceededError');
      values.set(key, value);
    },
  };
}

it('stores values under its own prefix', async () => {
  const storage = createStorage();
  const store = createBrowserStore(() => storage as unknown as Storage, 'credentials.');
  await store.setItem('uidToken', 'abc');
  expect([...storage.values]).toEqual([['credentials.uidToken', 'abc']]);
  expect(await store.getItem('uidToken')).toBe('abc');
  await store.removeItem('uidToken');
  expect(await store.getItem('uidToken')).toBeNull();
});

it('returns the newest value even if the browser’s storage is full', async () => {
  const storage = createStorage();
  const store = createBrowserStore(() => storage as unknown as Storage);
  await store.setItem('regionCode', 'KR');
  storage.isFull = true;
  await store.setItem('regionCode', 'US');
  expect(await store.getItem('regionCode')).toBe('US');
  await store.removeItem('regionCode');
  expect(await store.getItem('regionCode')).toBeNull();
});

it('keeps values in memory if the browser allows no storage', async () => {
  const store = createBrowserStore(() => {
    throw new DOMException('no storage in this window', 'SecurityError');
  });
  expect(await store.getItem('clientToken')).toBeNull();
  await store.setItem('clientToken', 'abc');
  expect(await store.getItem('clientToken')).toBe('abc');
  await store.removeItem('clientToken');
  expect(await store.getItem('clientToken')).toBeNull();
});
