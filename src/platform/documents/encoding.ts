import { DocumentError, type Query, type Timestamp } from './contract';
import { type Fields, isRecord, isTime, type Json } from './fields';
import type { StoredQuery } from './select';

export function encodeFields(content: object): Fields {
  return encode(content) as Fields;
}

/** The query, its values encoded like those of stored documents. */
export function encodeQuery(query: Query): StoredQuery {
  return encode(query) as unknown as StoredQuery;
}

function encode(value: unknown): Json {
  if (value === null || typeof value === 'boolean' || typeof value === 'string') return value;
  if (typeof value === 'number' && Number.isFinite(value)) return value;
  if (typeof value !== 'object')
    throw new DocumentError('invalid-argument', `a value of type ${typeof value} cannot be stored`);
  if (Array.isArray(value)) return value.map(encode);
  if (value instanceof Date) return { __time__: value.getTime() };
  if (isTimestamp(value)) return { __time__: value.toMillis() };
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, encode(inner)]));
}

function isTimestamp(value: object): value is Timestamp {
  return 'toMillis' in value && typeof value.toMillis === 'function';
}

/** A fresh copy of a stored value, as callers read it. */
export function decode(value: Json): unknown {
  if (isTime(value)) {
    const moment = value.__time__;
    return { toMillis: () => moment, toDate: () => new Date(moment) } satisfies Timestamp;
  }
  if (Array.isArray(value)) return value.map(decode);
  if (isRecord(value))
    return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, decode(inner)]));
  return value;
}
