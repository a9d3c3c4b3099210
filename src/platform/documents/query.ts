import type { Operator, Query } from './contract';

/** One step of a query; see `where`, `orderBy`, `limit`, `startAfter` and `endBefore`. */
export type Constraint = (query: Query) => Query;

/** The field path that stands for the document's id, to break ties: `orderBy(DOCUMENT_ID, 'desc')`. */
export const DOCUMENT_ID = '__name__';

/** `query('room/12/chat', orderBy('createdAt', 'desc'), limit(50))` */
export function query(collection: string, ...constraints: Constraint[]): Query {
  const everything: Query = { collection, where: [], orderBy: [] };
  return constraints.reduce((narrowed, constrain) => constrain(narrowed), everything);
}

export function where(field: string, operator: Operator, value: unknown): Constraint {
  return (query) => ({ ...query, where: [...query.where, { field, operator, value }] });
}

/** Documents without the field are left out. */
export function orderBy(field: string, direction: 'asc' | 'desc' = 'asc'): Constraint {
  return (query) => ({ ...query, orderBy: [...query.orderBy, { field, direction }] });
}

export function limit(count: number): Constraint {
  return (query) => ({ ...query, limit: count });
}

/** Only what sorts after these values of the `orderBy` fields. */
export function startAfter(...values: unknown[]): Constraint {
  return (query) => ({ ...query, startAfter: values });
}

/** Only what sorts before these values of the `orderBy` fields. */
export function endBefore(...values: unknown[]): Constraint {
  return (query) => ({ ...query, endBefore: values });
}
