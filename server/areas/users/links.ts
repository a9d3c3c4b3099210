import { addressOfLink, isNoLink } from '../../../src/api/users/links/protocol.ts';
import type { Store } from '../../store/Store.ts';

/** Saves a player's link; an empty `url` removes it. Returns false, and saves nothing, if it does not lead to the service. */
export function saveLink(store: Store, uid: number, service: number, url: string): boolean {
  if (isNoLink(url)) {
    store.run('DELETE FROM social_links WHERE uid = ? AND kind = ?', uid, service);
    return true;
  }
  if (!addressOfLink(service, url)) return false;
  store.run(
    `INSERT INTO social_links (uid, kind, url, created_at, updated_at) VALUES (?, ?, ?, ?, ?)
     ON CONFLICT DO UPDATE SET url = excluded.url, updated_at = excluded.updated_at`,
    uid,
    service,
    url,
    store.now(),
    store.now(),
  );
  return true;
}
