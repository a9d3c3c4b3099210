import { type Fields, isRecord, isTime, type Json } from '../fields';
import { isTransform } from '../writes';
import type { CloudCalls } from './Cloud';

/** A value as the database's own library wants it, with its kind of moments and instructions. */
export function toCloudValue(calls: CloudCalls, value: Json): unknown {
  if (Array.isArray(value)) return (value as readonly Json[]).map((element) => toCloudValue(calls, element));
  if (isTime(value)) return calls.Timestamp.fromMillis(value.__time__);
  if (isTransform(value)) return toInstruction(calls, value);
  return isRecord(value) ? toCloudFields(calls, value) : value;
}

export function toCloudFields(calls: CloudCalls, fields: Fields): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, toCloudValue(calls, value)]),
  );
}

function toInstruction(calls: CloudCalls, { __do__: name, by, elements = [] }: Fields): unknown {
  const values = toCloudValue(calls, elements) as unknown[];
  switch (name) {
    case 'increment':
      return calls.increment(Number(by));
    case 'arrayUnion':
      return calls.arrayUnion(...values);
    case 'arrayRemove':
      return calls.arrayRemove(...values);
    case 'serverTimestamp':
      return calls.serverTimestamp();
    default:
      return calls.deleteField();
  }
}
