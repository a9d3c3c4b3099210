import { LiveDocuments } from '../documents/LiveDocuments';
import { LiveConnection, type Socket } from './LiveConnection';
import { PushInbox } from './PushInbox';

/** The app's side of the live connection for tests that run outside a browser. */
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
