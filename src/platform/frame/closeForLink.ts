import { useEffect, useEffectEvent } from 'react';
import { isAppCovered } from './isAppCovered';

const openOverlays: (() => boolean)[] = [];

/** Each overlay calls this, so that `leaveOverlays` can close it. */
export function useLeavableOverlay(onLink: (() => void) | undefined) {
  const leave = useEffectEvent(() => {
    onLink?.();
    return !!onLink;
  });
  useEffect(() => {
    const entry = () => leave();
    openOverlays.push(entry);
    return () => void openOverlays.splice(openOverlays.indexOf(entry), 1);
  }, []);
}

/**
 * Closes the open overlays, the newest first, for a link to the screen below them. Stops at the first one without `onLink`,
 * which stays open. Does nothing while an ad covers the app.
 */
export function leaveOverlays() {
  if (!isAppCovered.get()) [...openOverlays].reverse().every((leave) => leave());
}
