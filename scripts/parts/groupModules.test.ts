import { expect, it } from 'vitest';
import { groupModules, reach, type Module } from './groupModules.ts';

/** An app of 400 modules that import one another at random, also in circles; `opens` are the lazy imports. */
function createApp(seed: number) {
  const random = (below: number) => (seed = (seed * 48_271) % 2_147_483_647) % below;
  const pick = (count: number) => Array.from({ length: random(count) }, () => random(400));
  return new Map<number, Module>(
    Array.from({ length: 400 }, (_, id) => [
      id,
      { size: random(9000), needs: pick(3), opens: random(6) ? [] : pick(3) },
    ]),
  );
}

it.each([1, 2, 3, 4, 5])(
  'loads every module that a lazy import needs, and only the necessary ones at the start (seed %i)',
  (seed) => {
    const app = createApp(seed);
    const { start, lazy, groups } = groupModules(app, [0, 1]);
    expect(start).toEqual(reach(app, [0, 1]));
    expect(lazy.size).toBeGreaterThan(10);
    for (const lazyModule of lazy) {
      const loaded = new Set(start);
      for (const group of groups)
        if (group.users.has(lazyModule)) group.modules.forEach((id) => loaded.add(id));
      // Other lazy modules may have been loaded as well. Importing them fetches nothing more: what they need must be there.
      for (const id of [...lazy].filter((each) => loaded.has(each)))
        expect([...reach(app, [id])].filter((needed) => !loaded.has(needed))).toEqual([]);
      expect(loaded.has(lazyModule)).toBe(true);
    }
    // The groups hold each module that is not loaded at the start, and hold it only once.
    const fetched = groups.flatMap((group) => group.modules);
    expect(new Set(fetched)).toEqual(reach(app, [...lazy], start));
    expect(new Set(fetched).size).toBe(fetched.length);
  },
);
