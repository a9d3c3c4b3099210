import type { Transform, Value } from './contract';

/** Adds to a number, whatever it is by then; a missing field counts as 0. */
export function increment(by: number): Transform {
  return { transform: 'increment', by };
}

/** Adds those elements that the list does not hold yet. */
export function arrayUnion(...elements: Value[]): Transform {
  return { transform: 'arrayUnion', elements };
}

/** Takes every copy of the elements out of the list. */
export function arrayRemove(...elements: Value[]): Transform {
  return { transform: 'arrayRemove', elements };
}

/** The database's own time of the write. */
export function serverTimestamp(): Transform {
  return { transform: 'serverTimestamp' };
}

/** Takes the field away; for `update` and for `set` with `merge`. */
export function deleteField(): Transform {
  return { transform: 'deleteField' };
}
