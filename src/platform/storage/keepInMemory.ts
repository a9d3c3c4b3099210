import type { KeyValueStore } from './contract';

/**
 * Keeps in memory, too, what has been read or written: so players can go on even if their phone refuses to store something,
 * mostly because it is full.
 */
export function keepInMemory(store: KeyValueStore): KeyValueStore {
  const known = new Map<string, string | null>();
  const report = (error: unknown) => console.log('A change is kept only until the game ends:', error);
  return {
    async getItem(key) {
      const stored = known.has(key) ? null : await store.getItem(key);
      // What was written meanwhile is newer.
      if (stored !== null && !known.has(key)) known.set(key, stored);
      return known.get(key) ?? null;
    },
    async setItem(key, value) {
      known.set(key, value);
      await store.setItem(key, value).catch(report);
    },
    async removeItem(key) {
      known.set(key, null);
      await store.removeItem(key).catch(report);
    },
  };
}
