import { LIVE_URL } from '../settings';
import type { LivePush } from './contract';
import { deviceName } from './deviceName';
import { LiveConnection } from './LiveConnection';
import { PushInbox } from './PushInbox';

export type * from './contract';

export const live = new LiveConnection({
  url: LIVE_URL,
  openSocket: (url) => new WebSocket(url),
  device: deviceName,
});

export const livePush: LivePush = new PushInbox(live, deviceName);

// Phones have no such event; there the next try comes by itself.
if (typeof window !== 'undefined' && typeof window.addEventListener === 'function') {
  window.addEventListener('online', () => live.hurry());
}
