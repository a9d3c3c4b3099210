import { cloud } from '../cloud';
import { device } from '../device';
import { LIVE_URL } from '../settings';
import type { LivePush } from './contract';
import { LiveConnection } from './LiveConnection';
import { onReturn } from './onReturn';
import { PushInbox } from './PushInbox';

export type * from './contract';

export const live = new LiveConnection({
  url: cloud.isSet ? undefined : LIVE_URL,
  openSocket: (url) => new WebSocket(url),
  device: device.getDeviceId,
});

export const livePush: LivePush = new PushInbox(live, device.getDeviceId);

onReturn(() => live.hurry());
