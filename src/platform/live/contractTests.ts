import { LiveDocuments } from '../documents/LiveDocuments';
import { LiveConnection, type Socket } from './LiveConnection';
import { PushInbox } from './PushInbox';

/**
 * The app's side of the live connection, for the server's tests and benchmarks. The server may import it only because of
 * this file's name, see `oxlint.config.mjs`.
 */
export function openLiveApp(
  url: string,
  openSocket: (url: string) => Socket,
  device = `device-${Math.random()}`,
) {
  const live = new LiveConnection({ url, openSocket, device: async () => device });
  return {
    live,
    documents: new LiveDocuments(live),
    push: new PushInbox(live, async () => device),
  };
}
