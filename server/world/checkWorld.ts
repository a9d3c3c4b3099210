import { ownedOnce } from '../store/Goods.ts';
import type { Store } from '../store/Store.ts';

interface Fault {
  what: string;
  uid?: number;
  kind: string;
  ref: number;
  expected: number;
  found: number;
}

export interface WorldCheck {
  isClean: boolean;
  faults: Fault[];
  /** How much of each kind all players own together, and how much each reason has added or taken away. */
  totals: Record<string, { amount: number; byReason: Record<string, number> }>;
}

/**
 * Proves that players own exactly what the ledger says, that swaps created and lost nothing, and that no player has two of
 * what can be owned only once.
 */
export function checkWorld(store: Store): WorldCheck {
  return store.transact(() => {
    const balances = store.all<Fault>(
      `SELECT 'balance' AS what, uid, kind, ref, sum(expected) AS expected, sum(found) AS found FROM (
         SELECT uid, kind, ref, amount AS expected, 0 AS found FROM ledger
         UNION ALL SELECT uid, kind, ref, 0, amount FROM belongings
       ) GROUP BY uid, kind, ref HAVING sum(expected) <> sum(found)`,
    );
    const swaps = store.all<Fault>(
      `SELECT 'swap ' || l.deal AS what, l.kind, l.ref, 0 AS expected, sum(l.amount) AS found
       FROM ledger l JOIN deals d ON d.id = l.deal WHERE d.partner IS NOT NULL GROUP BY l.deal, l.kind, l.ref HAVING sum(l.amount) <> 0`,
    );
    const doubles = store.all<Fault>(
      `SELECT 'double' AS what, uid, kind, ref, 1 AS expected, amount AS found FROM belongings
       WHERE amount > 1 AND kind IN (${ownedOnce.map(() => '?').join()})`,
      ...ownedOnce,
    );
    const totals: WorldCheck['totals'] = {};
    const rows = store.all<{ kind: string; reason: string; amount: number }>(
      'SELECT l.kind, d.reason, sum(l.amount) AS amount FROM ledger l JOIN deals d ON d.id = l.deal GROUP BY l.kind, d.reason',
    );
    for (const { kind, reason, amount } of rows) {
      const total = (totals[kind] ??= { amount: 0, byReason: {} });
      total.amount += amount;
      total.byReason[reason] = amount;
    }
    const faults = [...balances, ...swaps, ...doubles];
    return { isClean: faults.length === 0, faults, totals };
  });
}
