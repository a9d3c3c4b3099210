import type { KeyValueStore } from './contract';

/**
 * Keeps texts in the browser. A browser may refuse to (private window, full store): then they live as long as the
 * page, so that the player can go on.
 */
export function createBrowserStore(getStore: () => Storage, prefix = ''): KeyValueStore {
  const unsaved = new Map<string, string | null>();
  const attempt = <Result>(action: (store: Storage) => Result) => {
    try {
      return { result: action(getStore()) };
    } catch {
      return undefined;
    }
  };
  return {
    async getItem(key) {
      const held = unsaved.get(key);
      return held !== undefined ? held : (attempt((store) => store.getItem(prefix + key))?.result ?? null);
    },
    async setItem(key, value) {
      if (attempt((store) => store.setItem(prefix + key, value))) unsaved.delete(key);
      else unsaved.set(key, value);
    },
    async removeItem(key) {
      if (attempt((store) => store.removeItem(prefix + key))) unsaved.delete(key);
      else unsaved.set(key, null);
    },
  };
}
