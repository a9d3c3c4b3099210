import type { Query } from './contract';
import { compareValues, fieldAt, type Fields, isSameKind, type Json } from './fields';
import { DOCUMENT_ID } from './query';

export interface StoredQuery extends Query {
  readonly where: readonly {
    readonly field: string;
    readonly operator: Query['where'][number]['operator'];
    readonly value: Json;
  }[];
  readonly startAfter?: readonly Json[];
  readonly endBefore?: readonly Json[];
}

export interface Candidate {
  readonly id: string;
  readonly fields: Fields;
}

/** The documents of a collection that a query wants, in its order. */
export function select<D extends Candidate>(query: StoredQuery, documents: Iterable<D>): D[] {
  const found: { document: D; keys: Keys }[] = [];
  for (const document of documents) {
    const keys = keysOf(query, document);
    if (keys && isInRange(query, keys) && passes(query, document)) found.push({ document, keys });
  }
  // The keys were read once, above: sorting a long chat compares them tens of thousands of times.
  found.sort((a, b) => compareKeys(query, a.keys, b.keys));
  return found.slice(0, query.limit).map(({ document }) => document);
}

/** Whether a document of the query's collection fits the query, apart from its limit. */
export function matches(query: StoredQuery, document: Candidate): boolean {
  const keys = keysOf(query, document);
  return keys !== undefined && isInRange(query, keys) && passes(query, document);
}

/** Compares two documents for the query's order. Equal ones are ordered by their ids, in the direction of the last field. */
export function compareDocuments(query: StoredQuery, a: Candidate, b: Candidate): number {
  return compareKeys(query, keysOf(query, a) ?? [], keysOf(query, b) ?? []);
}

/** The values by which a document is sorted, its id last. */
type Keys = readonly Json[];

/** Undefined if the document lacks one of the `orderBy` fields: then it belongs to no result. */
function keysOf(query: StoredQuery, document: Candidate): Keys | undefined {
  const keys: Json[] = [];
  for (const { field } of sorting(query)) {
    const value = valueOf(document, field);
    if (value === undefined) return undefined;
    keys.push(value);
  }
  keys.push(document.id);
  return keys;
}

/** `startAfter` and `endBefore` may have fewer keys than a document: then only those are compared. */
function compareKeys(query: StoredQuery, a: Keys, b: Keys): number {
  const fields = sorting(query);
  for (let i = 0; i < a.length && i < b.length; i += 1) {
    const order = compareValues(a[i] ?? null, b[i] ?? null);
    const { direction } = fields[i] ?? fields.at(-1) ?? { direction: 'asc' };
    if (order !== 0) return direction === 'desc' ? -order : order;
  }
  return 0;
}

function isInRange(query: StoredQuery, keys: Keys): boolean {
  if (query.startAfter && compareKeys(query, keys, query.startAfter) <= 0) return false;
  return !query.endBefore || compareKeys(query, keys, query.endBefore) < 0;
}

function passes(query: StoredQuery, document: Candidate): boolean {
  return query.where.every(({ field, operator, value }) => fits(valueOf(document, field), operator, value));
}

// Without `orderBy`, a query with `<` or `>` sorts by the field that these compare.
function sorting(query: StoredQuery): Query['orderBy'] {
  if (query.orderBy.length > 0) return query.orderBy;
  const range = query.where.find(({ operator }) => /^[<>]/.test(operator));
  return range ? [{ field: range.field, direction: 'asc' }] : [];
}

function valueOf({ id, fields }: Candidate, field: string): Json | undefined {
  return field === DOCUMENT_ID ? id : fieldAt(fields, field);
}

function fits(found: Json | undefined, operator: Query['where'][number]['operator'], wanted: Json): boolean {
  if (found === undefined) return false;
  if (operator === 'array-contains')
    return Array.isArray(found) && found.some((one: Json) => compareValues(one, wanted) === 0);
  if (operator === 'in')
    return Array.isArray(wanted) && wanted.some((one: Json) => compareValues(found, one) === 0);
  const order = compareValues(found, wanted);
  if (operator === '==') return order === 0;
  if (!isSameKind(found, wanted)) return false;
  if (order === 0) return operator.endsWith('=');
  return order < 0 === operator.startsWith('<');
}
