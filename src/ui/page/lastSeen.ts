import { holdSession, type HeldSession } from '@/api/sessionGuard';

let kept: { session: HeldSession; answers: Map<string, unknown> } | undefined;

/** What pages showed when the player left them, by name, until the player signs out. */
export function lastSeen<Data>() {
  if (!kept || kept.session.isOver()) kept = { session: holdSession(), answers: new Map() };
  return kept.answers as Map<string, Data | undefined>;
}
