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
  const wanted = [...documents].filter((document) => matches(query, document)).sort(orderOf(query));
  return query.limit === undefined ? wanted : wanted.slice(0, query.limit);
}

/** Whether a document of the query's collection fits, whatever the limit. */
export function matches(query: StoredQuery, document: Candidate): boolean {
  return (
    query.where.every(({ field, operator, value }) => fits(valueOf(document, field), operator, value)) &&
    sorting(query).every(({ field }) => valueOf(document, field) !== undefined) &&
    (!query.startAfter || compareToCursor(query, document, query.startAfter) > 0) &&
    (!query.endBefore || compareToCursor(query, document, query.endBefore) < 0)
  );
}

/** Sorts as the query asks; equals by their id, in the direction of the last field. */
export function orderOf(query: StoredQuery): (a: Candidate, b: Candidate) => number {
  const fields = sorting(query);
  const last = fields.at(-1)?.direction === 'desc' ? -1 : 1;
  return (a, b) => {
    for (const { field, direction } of fields) {
      const order = compareValues(valueOf(a, field) ?? null, valueOf(b, field) ?? null);
      if (order !== 0) return direction === 'desc' ? -order : order;
    }
    return last * compareValues(a.id, b.id);
  };
}

// A range without an order sorts by the field of the range.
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

function compareToCursor(query: StoredQuery, document: Candidate, cursor: readonly Json[]): number {
  const fields = sorting(query);
  for (const [i, value] of cursor.entries()) {
    const { field, direction } = fields[i] ?? { field: DOCUMENT_ID, direction: 'asc' };
    const order = compareValues(valueOf(document, field) ?? null, value);
    if (order !== 0) return direction === 'desc' ? -order : order;
  }
  return 0;
}
