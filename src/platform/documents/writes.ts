import { DocumentError } from './contract';
import { type Fields, isRecord, isTime, type Json } from './fields';

export type Write =
  | { readonly type: 'set'; readonly path: string; readonly fields: Fields; readonly merge?: boolean }
  | { readonly type: 'update'; readonly path: string; readonly fields: Fields }
  | { readonly type: 'delete'; readonly path: string };

/**
 * A document's content after a write; undefined if it does not exist then. The app runs this to show a write at once, the
 * back end to carry it out.
 */
export function applyWrite(before: Fields | undefined, write: Write): Fields | undefined {
  if (write.type === 'delete') return undefined;
  if (write.type === 'set') return write.merge && before ? mergeInto(before, write.fields) : write.fields;
  if (!before) throw new DocumentError('not-found', `there is no document ${write.path}`);
  return Object.entries(write.fields).reduce(
    (fields, [fieldPath, value]) => changeAt(fields, fieldPath.split('.'), value),
    before,
  );
}

function mergeInto(before: Fields, changes: Fields): Fields {
  let after = before;
  for (const [name, value] of Object.entries(changes)) {
    // As in Firestore, an empty record replaces the old one instead of being merged into it.
    const isPart = isRecord(value) && !isTime(value) && Object.keys(value).length > 0;
    after = { ...after, [name]: isPart ? mergeInto(partAt(before, name), value) : value };
  }
  return after;
}

function changeAt(before: Fields, [name = '', ...rest]: string[], value: Json): Fields {
  return { ...before, [name]: rest.length > 0 ? changeAt(partAt(before, name), rest, value) : value };
}

/** The record in the field `name`; an empty one if there is none. */
function partAt(fields: Fields, name: string): Fields {
  const value = Object.hasOwn(fields, name) ? fields[name] : undefined;
  return isRecord(value) && !isTime(value) ? value : {};
}
