import { createHash, randomBytes } from 'node:crypto';
import type { Store } from '../store/Store.ts';
import type { Player } from './Player.ts';

/** 'reset' serves the password reset alone, and only for a while. */
export type SessionPurpose = 'play' | 'reset';

export interface Session extends Player {
  client: string;
  purpose: SessionPurpose;
  createdAt: number;
  /** The end of the account's latest penalty, 0 without one. */
  barredUntil: number;
}

const RESET_LASTS = 15 * 60_000;

// Only the hash is stored: whoever reads the data folder cannot sign in with it.
const hash = (token: string) => createHash('sha256').update(token).digest('hex');

/** Starts a session and answers its token, which is stored nowhere here. */
export function startSession(
  store: Store,
  uid: number,
  client: string,
  purpose: SessionPurpose = 'play',
): string {
  const token = randomBytes(32).toString('base64url');
  store.run(
    'INSERT INTO sessions (token, uid, client, purpose, created_at) VALUES (?, ?, ?, ?, ?)',
    hash(token),
    uid,
    client,
    purpose,
    store.now(),
  );
  return token;
}

export function findSession(store: Store, token: string): Session | undefined {
  if (token === '' || token === 'null') return undefined;
  const session = store.one<Session>(
    `SELECT s.id AS sessionId, s.client, s.purpose, s.created_at AS createdAt, p.uid, p.username, p.region AS regionCode,
       p.barred_until AS barredUntil
     FROM sessions s JOIN players p USING (uid) WHERE s.token = ?`,
    hash(token),
  );
  if (session?.purpose === 'reset' && store.now() - session.createdAt > RESET_LASTS) return undefined;
  return session;
}

/** Ends the player's sessions, except one when it is given. */
export function endSessions(store: Store, uid: number, except = 0): void {
  store.run('DELETE FROM sessions WHERE uid = ? AND id <> ?', uid, except);
}

/** A reset session becomes an ordinary one once the new password stands. */
export function makePlaySession(store: Store, sessionId: number): void {
  store.run(`UPDATE sessions SET purpose = 'play' WHERE id = ?`, sessionId);
}
