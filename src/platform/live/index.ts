import { cloud } from '../cloud';
import { LIVE_URL } from '../settings';
import type { LivePush } from './contract';
import { deviceName } from './deviceName';
import { LiveConnection } from './LiveConnection';
import { onReturn } from './onReturn';
import { PushInbox } from './PushInbox';

export type * from './contract';

export const live = new LiveConnection({
  url: cloud.isSet ? undefined : LIVE_URL,
  openSocket: (url) => new WebSocket(url),
  device: deviceName,
});

export const livePush: LivePush = new PushInbox(live, deviceName);

onReturn(() => live.hurry());
