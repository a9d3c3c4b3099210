import type { Value } from './contract';

/** An instruction in place of a value, carried out by the database. */
export class Transform {
  readonly name: string;
  readonly operand: { by?: number; elements?: readonly Value[] };

  constructor(name: string, operand: { by?: number; elements?: readonly Value[] } = {}) {
    this.name = name;
    this.operand = operand;
  }
}

/** Adds to a number, whatever it is by then; a missing field counts as 0. */
export const increment = (by: number) => new Transform('increment', { by });

/** Adds those elements that the list does not hold yet. */
export const arrayUnion = (...elements: Value[]) => new Transform('arrayUnion', { elements });

/** Takes every copy of the elements out of the list. */
export const arrayRemove = (...elements: Value[]) => new Transform('arrayRemove', { elements });

/** The database's own time of the write. */
export const serverTimestamp = () => new Transform('serverTimestamp');

/** Takes the field away; for `update` and for `set` with `merge`. */
export const deleteField = () => new Transform('deleteField');
