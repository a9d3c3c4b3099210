import { page } from '../page';
import type { KeyValueStore } from '../storage/contract';
import { createBrowserStore } from '../storage/createBrowserStore';

const store = createBrowserStore(() => localStorage, 'credentials.');

/** What this tab goes by: as it first read or last wrote it. */
const known = new Map<string, string | null>();
let isLeaving = false;

/**
 * The tabs of a browser share one player. Where another tab has signed somebody in, this one starts anew: nothing may
 * be done, or paid, in that player's name.
 */
async function read(key: string) {
  // Taken before the pause: this tab itself may write meanwhile.
  const expected = known.get(key);
  const value = await store.getItem(key);
  const isForeign = value !== null && expected !== undefined && expected !== value;
  if (isForeign && !isLeaving) page.reload();
  isLeaving ||= isForeign;
  return value;
}

for (const event of ['storage', 'pageshow', 'visibilitychange'])
  window.addEventListener(event, () => [...known.keys()].forEach((key) => void read(key)));

/** A browser has no protected store: any script of this page could read these values. */
export const credentials: KeyValueStore = {
  async getItem(key) {
    const value = await read(key);
    // Nobody would hear the answer.
    if (isLeaving) return new Promise(() => {});
    if (!known.has(key)) known.set(key, value);
    return value;
  },
  async setItem(key, value) {
    known.set(key, value);
    await store.setItem(key, value);
  },
  async removeItem(key) {
    known.set(key, null);
    await store.removeItem(key);
  },
};
