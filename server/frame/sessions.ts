import { createHash, createHmac, randomBytes } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import { DAY, HOUR } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';
import type { Player } from './Player.ts';

/** A 'reset' session can only set a new password, and soon ends. */
export type SessionPurpose = 'play' | 'reset';

export interface Session extends Player {
  /** The `clientToken` of the device that signed in: another device is refused when its app starts. "" fits all. */
  client: string;
  purpose: SessionPurpose;
  createdAt: number;
  /** The end of the account's latest penalty, 0 without one. */
  barredUntil: number;
}

const RESET_LASTS = 15 * 60_000;
const RENEWED_AFTER = DAY;
/** How long the old token stays valid once the new one is used: other pages of the browser get the new one later. */
const OLD_TOKEN_LASTS = HOUR;
/** Sessions unused for a year are deleted: every closed private window leaves one. Players may come back after months. */
const KEPT_UNUSED = 365 * DAY;

// The database holds only hashes of tokens: a thief who reads it cannot sign in with them.
const hash = (token: string) => createHash('sha256').update(token).digest('hex');

/** The token that comes with a request, "" without one. */
export const tokenOf = ({ authorization = '' }: IncomingHttpHeaders) => authorization.replace(/^Bearer /, '');

/** Starts a session and returns its token. */
export function startSession(
  store: Store,
  uid: number,
  client: string,
  purpose: SessionPurpose = 'play',
): string {
  const token = randomBytes(32).toString('base64url');
  store.run(
    'INSERT INTO sessions (token, uid, client, purpose, created_at, used_at) VALUES (?, ?, ?, ?, ?, ?)',
    hash(token),
    uid,
    client,
    purpose,
    store.now(),
    Date.now(),
  );
  return token;
}

const SESSION = `SELECT s.id AS sessionId, s.client, s.purpose, s.created_at AS createdAt, p.uid, p.username,
  p.region AS regionCode, p.barred_until AS barredUntil FROM sessions s JOIN players p USING (uid)`;

export function findSession(store: Store, token: string): Session | undefined {
  // Without a session the app sends "Bearer null".
  if (token === '' || token === 'null') return undefined;
  const hashed = hash(token);
  const find = () => store.one<Session>(`${SESSION} WHERE s.token = ?`, hashed);
  const session = find() ?? (switchToNewToken(store, hashed) ? find() : findByOldToken(store, hashed));
  if (session?.purpose === 'reset' && store.now() - session.createdAt > RESET_LASTS) return undefined;
  return session;
}

/**
 * The token that the app is to use from now on: a new one once a day. The answer may be lost, so the old token stays valid
 * until the new one is used, and brings the same new one if the app asks again.
 */
export function renewToken(store: Store, { sessionId }: Session, token: string): string {
  const hashed = hash(token);
  const { isNewest, since } = store.one<{ isNewest: number; since: number }>(
    'SELECT token = ? AS isNewest, max(created_at, renewed_at) AS since FROM sessions WHERE id = ?',
    hashed,
    sessionId,
  ) ?? { isNewest: 1, since: store.now() };
  if (isNewest && store.now() - since < RENEWED_AFTER) return token;
  const next = createHmac('sha256', renewalKey(store)).update(token).digest('base64url');
  if (isNewest) store.run('UPDATE sessions SET next_token = ? WHERE id = ?', hash(next), sessionId);
  return next;
}

function renewalKey(store: Store): string {
  let key = store.setting('renewal-key');
  if (!key) store.setSetting('renewal-key', (key = randomBytes(32).toString('hex')));
  return key;
}

function switchToNewToken(store: Store, hashed: string): boolean {
  const sql = `UPDATE sessions SET old_token = token, token = next_token, next_token = NULL, renewed_at = ?
    WHERE next_token = ?`;
  return store.run(sql, store.now(), hashed).changes === 1;
}

function findByOldToken(store: Store, hashed: string, lasts = OLD_TOKEN_LASTS): Session | undefined {
  const sql = `${SESSION} WHERE s.old_token = ? AND s.renewed_at > ?`;
  return store.one<Session>(sql, hashed, store.now() - lasts);
}

/** The session whose previous token this is, however old: a device that was off for long then gets the current token. */
export function findRenewedSession(store: Store, token: string): Session | undefined {
  return findByOldToken(store, hash(token), store.now());
}

/** The player to whom a token belongs; undefined if they are barred. */
export function findUnbarredPlayer(store: Store, token: string): Session | undefined {
  const session = findSession(store, token);
  return session?.purpose === 'play' && session.barredUntil <= store.now() ? session : undefined;
}

/**
 * Called when the app starts with this session. Stores the real time: testers can set the game's clock to another year, which
 * must not sign players out.
 */
export function noteUse(store: Store, { sessionId }: Session): void {
  const sql = 'UPDATE sessions SET used_at = ?1 WHERE id = ?2 AND used_at < ?1 - ?3';
  store.run(sql, Date.now(), sessionId, DAY);
}

/** Spares the sessions of residents, which last as long as the server runs: no app notes their use. */
export function forgetUnusedSessions(store: Store): void {
  store.run(`DELETE FROM sessions WHERE used_at < ? AND client <> 'resident'`, Date.now() - KEPT_UNUSED);
}

/** Ends the player's sessions, except one when it is given. */
export function endSessions(store: Store, uid: number, except = 0): void {
  store.run('DELETE FROM sessions WHERE uid = ? AND id <> ?', uid, except);
}

/** Turns a reset session into an ordinary one: to be called when the new password is stored. */
export function makePlaySession(store: Store, sessionId: number): void {
  store.run(`UPDATE sessions SET purpose = 'play' WHERE id = ?`, sessionId);
}
