import type { KeyValueStore } from './contract';

/** Keeps what a phone refuses to store, mostly because it is full, until the game ends: so players can go on. */
export function keepRefused(store: KeyValueStore): KeyValueStore {
  const refused = new Map<string, string | null>();
  async function change(key: string, value: string | null, written: Promise<void>) {
    try {
      await written;
      refused.delete(key);
    } catch {
      refused.set(key, value);
    }
  }
  return {
    async getItem(key) {
      const held = refused.get(key);
      return held === undefined ? store.getItem(key) : held;
    },
    setItem: (key, value) => change(key, value, store.setItem(key, value)),
    removeItem: (key) => change(key, null, store.removeItem(key)),
  };
}
