/** Switch on to try an event at another moment: the app then starts at `getFixedKstTarget()`. */
export const ENABLE_VIRTUAL_TIME = false;
/** The back end marks the raffle's expiry as UTC although it is a Korean clock time. */
export const COERCE_EXPIRED_ISO_AS_KST = true;

let virtualOffsetMs = 0;

export function getFixedKstTarget(): number {
  return Date.parse('2025-09-06T18:59:00+09:00');
}

export function setVirtualNow(time: number): void {
  virtualOffsetMs = time - Date.now();
}

/** What an event clock adds to the real now while `ENABLE_VIRTUAL_TIME` is on. */
export function getVirtualOffsetMs(): number {
  return virtualOffsetMs;
}
