export interface Module {
  size: number;
  /** The modules that it imports statically. */
  needs: number[];
  /** The modules that it imports lazily, by `import()`. */
  opens: number[];
}

/** Modules that share one file. */
export interface Group {
  /** The lazily imported modules that need this file. */
  users: Set<number>;
  modules: number[];
  size: number;
}

/** One more file delays the opening of a screen as much as this many more bytes of code. */
const FILE_COST = 20_000;

/**
 * How many bytes all screens together save at their first opening if two groups share a file. Each file that a screen need not
 * load counts as `FILE_COST`.
 */
function gainOf(one: Group, other: Group) {
  let both = 0;
  for (const user of one.users) if (other.users.has(user)) both++;
  return both * FILE_COST - (one.users.size - both) * other.size - (other.users.size - both) * one.size;
}

const join = (one: Group, other: Group): Group => ({
  users: new Set([...one.users, ...other.users]),
  modules: [...one.modules, ...other.modules],
  size: one.size + other.size,
});

/** Joins groups, the small ones first, as long as loading fewer files outweighs the code that screens load without need. */
function joinSmall(groups: Group[]) {
  const open = groups.toSorted((one, other) => one.size - other.size);
  const settled: Group[] = [];
  for (let one = open.shift(); one; one = open.shift()) {
    let best: { gain: number; among?: Group[]; index: number } = { gain: 0, index: 0 };
    for (const among of [open, settled])
      for (const [index, other] of among.entries()) {
        const gain = gainOf(one, other);
        if (gain > best.gain) best = { gain, among, index };
      }
    const [partner] = best.among?.splice(best.index, 1) ?? [];
    if (partner) open.push(join(one, partner));
    else settled.push(one);
  }
  return settled;
}

/** These modules and all that they import statically, directly or indirectly, without the modules in `known`. */
export function reach(modules: Map<number, Module>, first: number[], known = new Set<number>()) {
  const found = new Set<number>();
  const waiting = [...first];
  for (let id = waiting.pop(); id !== undefined; id = waiting.pop()) {
    if (found.has(id) || known.has(id)) continue;
    found.add(id);
    waiting.push(...(modules.get(id)?.needs ?? []));
  }
  return found;
}

/** Divides modules into those that the app starts with, and groups that its lazy imports load later. */
export function groupModules(modules: Map<number, Module>, entries: number[]) {
  const start = reach(modules, entries);
  const lazy = new Set(
    [...modules.values()].flatMap((module) => module.opens).filter((id) => !start.has(id)),
  );
  const usersOf = new Map<number, number[]>();
  for (const user of lazy)
    for (const id of reach(modules, [user], start)) usersOf.set(id, [...(usersOf.get(id) ?? []), user]);

  const groups = new Map<string, Group>();
  for (const [id, users] of usersOf) {
    const group = groups.get(users.join()) ?? { users: new Set(users), modules: [], size: 0 };
    group.modules.push(id);
    group.size += modules.get(id)?.size ?? 0;
    groups.set(users.join(), group);
  }
  // Groups with a lazily imported module are not joined: a screen that loads the file for other code would get this module
  // without the files that it needs. A later `import()` would find the module, run it without loading them, and fail.
  const isOpened = (group: Group) => group.modules.some((id) => lazy.has(id));
  const all = [...groups.values()];
  return {
    start,
    lazy,
    groups: [...all.filter(isOpened), ...joinSmall(all.filter((group) => !isOpened(group)))],
  };
}
