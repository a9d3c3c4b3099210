/**
 * A document's content as it is stored and sent: plain JSON, in which a moment is `{ "__time__": ms }`. Other
 * field names that begin and end with `__` are refused.
 */
export type Json = null | boolean | number | string | readonly Json[] | Fields;
export interface Fields {
  readonly [name: string]: Json;
}

export interface StoredTime extends Fields {
  readonly __time__: number;
}

export function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function isTime(value: Json | undefined): value is StoredTime {
  return isRecord(value) && '__time__' in value;
}

/** `room/12/action` of `room/12/action/abc`. */
export function collectionOf(path: string): string {
  return path.slice(0, path.lastIndexOf('/'));
}

export function idOf(path: string): string {
  return path.slice(path.lastIndexOf('/') + 1);
}

/** The field that a dotted path names. Inherited members such as `constructor` are not fields. */
export function fieldAt(fields: Fields, fieldPath: string): Json | undefined {
  let value: Json | undefined = fields;
  for (const name of fieldPath.split('.')) {
    if (!isRecord(value) || !Object.hasOwn(value, name)) return undefined;
    value = value[name];
  }
  return value;
}

// Values of different kinds sort by kind, in the cloud database's order.
function rank(value: Json): number {
  if (value === null) return 0;
  if (typeof value === 'boolean') return 1;
  if (typeof value === 'number') return 2;
  if (isTime(value)) return 3;
  if (typeof value === 'string') return 4;
  return Array.isArray(value) ? 5 : 6;
}

export function isSameKind(a: Json, b: Json): boolean {
  return rank(a) === rank(b);
}

export function compareValues(a: Json, b: Json): number {
  if (a === b) return 0;
  const byKind = rank(a) - rank(b);
  if (byKind !== 0) return byKind;
  if (isTime(a) && isTime(b)) return a.__time__ - b.__time__;
  if (Array.isArray(a) && Array.isArray(b)) return compareLists(a, b);
  if (isRecord(a) && isRecord(b)) {
    const entries = (fields: Fields) => Object.entries(fields).sort(([x], [y]) => compareValues(x, y));
    return compareLists(entries(a).flat(), entries(b).flat());
  }
  return (a as string | number | boolean) < (b as string | number | boolean) ? -1 : 1;
}

function compareLists(a: readonly Json[], b: readonly Json[]): number {
  for (let i = 0; i < a.length && i < b.length; i += 1) {
    const order = compareValues(a[i] ?? null, b[i] ?? null);
    if (order !== 0) return order;
  }
  return a.length - b.length;
}
