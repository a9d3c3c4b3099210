import { DocumentError } from './contract';
import { compareValues, type Fields, isRecord, isTime, type Json } from './fields';

export type Write =
  | { readonly type: 'set'; readonly path: string; readonly fields: Fields; readonly merge?: boolean }
  | { readonly type: 'update'; readonly path: string; readonly fields: Fields }
  | { readonly type: 'delete'; readonly path: string };

/**
 * A document's content after a write; nothing when it does not exist. The app runs this to show a write at once,
 * the back end to carry it out. `time` stands in for server timestamps.
 */
export function applyWrite(before: Fields | undefined, write: Write, time: Json): Fields | undefined {
  if (write.type === 'delete') return undefined;
  if (write.type === 'set') return mergeInto((write.merge && before) || {}, write.fields, time);
  if (!before) throw new DocumentError('not-found', `there is no document ${write.path}`);
  return Object.entries(write.fields).reduce(
    (fields, [fieldPath, value]) => changeAt(fields, fieldPath.split('.'), value, time),
    before,
  );
}

function mergeInto(before: Fields, changes: Fields, time: Json): Fields {
  let after = before;
  for (const [name, value] of Object.entries(changes)) {
    const old = own(before, name);
    const isPart = isRecord(value) && !isTime(value) && !isTransform(value) && Object.keys(value).length > 0;
    after = withField(
      after,
      name,
      isPart ? mergeInto(asPart(old), value, time) : valueAfter(old, value, time),
    );
  }
  return after;
}

function changeAt(before: Fields, [name = '', ...rest]: string[], value: Json, time: Json): Fields {
  const old = own(before, name);
  return withField(
    before,
    name,
    rest.length > 0 ? changeAt(asPart(old), rest, value, time) : valueAfter(old, value, time),
  );
}

function valueAfter(old: Json | undefined, value: Json, time: Json): Json | undefined {
  if (!isRecord(value) || isTime(value)) return value;
  if (!isTransform(value)) return mergeInto({}, value, time);
  const list = Array.isArray(old) ? (old as readonly Json[]) : [];
  const elements = Array.isArray(value.elements) ? (value.elements as readonly Json[]) : [];
  const holds = (all: readonly Json[], one: Json) => all.some((other) => compareValues(other, one) === 0);
  switch (value.__do__) {
    case 'increment':
      return (typeof old === 'number' ? old : 0) + Number(value.by);
    case 'arrayUnion':
      return elements.reduce((all: readonly Json[], one) => (holds(all, one) ? all : [...all, one]), list);
    case 'arrayRemove':
      return list.filter((one) => !holds(elements, one));
    case 'serverTimestamp':
      return time;
    default:
      return undefined;
  }
}

export function isTransform(value: Json | undefined): value is Fields {
  return isRecord(value) && '__do__' in value;
}

function own(fields: Fields, name: string): Json | undefined {
  return Object.hasOwn(fields, name) ? fields[name] : undefined;
}

function asPart(value: Json | undefined): Fields {
  return isRecord(value) && !isTime(value) ? value : {};
}

function withField(fields: Fields, name: string, value: Json | undefined): Fields {
  if (value !== undefined) return { ...fields, [name]: value };
  const { [name]: _gone, ...others } = fields;
  return others;
}
