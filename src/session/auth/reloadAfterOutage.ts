import { keepTrying, type KeptTrying } from '@/platform/keepTrying';
import { live } from '@/platform/live';
import { onReturn } from '@/platform/onReturn';
import { reloadItemCounts, getUserInfo } from './refresh';
import { auth } from './store';

let tries: KeptTrying | undefined;
let isOutdated = false;

async function reload() {
  const { uidToken, isLoading } = auth.getState();
  // Without a session there is nothing to load. While one starts, `loadSession` loads the player and their fidgets.
  if (uidToken === '' || isLoading) return;
  isOutdated = false;
  await Promise.all([getUserInfo(), reloadItemCounts()]);
  if (isOutdated) throw new Error('another answer was lost meanwhile');
}

/**
 * Loads the player and their fidgets anew as soon as the back end answers. When an answer was lost, its request may have been
 * carried out all the same: a bonus given, a fidget drawn.
 */
export function reloadSoon() {
  isOutdated = true;
  if (tries) return;
  tries = keepTrying(reload);
  void tries.done.then(() => (tries = undefined));
}

/**
 * Loads the player and their fidgets anew when the live connection or the player comes back: the app is not told of gifts that
 * came meanwhile, nor of what was done on another device.
 */
export function reloadAfterOutages() {
  let wasOnline = false;
  const endings = [
    // A new session opens a new connection: that is no outage.
    live.onSession(() => (wasOnline = false)),
    live.onState((state) => {
      if (state !== 'online') return;
      if (wasOnline && auth.getState().uidToken !== '') reloadSoon();
      tries?.tryNow();
      wasOnline = true;
    }),
    onReturn(reloadSoon),
  ];
  return () => endings.forEach((end) => end());
}
