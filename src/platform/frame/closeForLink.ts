import { useEffect, useEffectEvent } from 'react';
import { isAppCovered } from './isAppCovered';

interface OpenOverlay {
  /** The name of the screen that has opened it. */
  screen: string | undefined;
  close: () => void;
}

const openOverlays: OpenOverlay[] = [];

/** Lets `closeForLink` close an overlay by calling `onClose`. */
export function useClosedByLinks(screen: string | undefined, onClose: (() => void) | undefined) {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    const entry = { screen, close: () => close() };
    openOverlays.push(entry);
    return () => void openOverlays.splice(openOverlays.indexOf(entry), 1);
  }, [screen]);
}

/**
 * Closes what the screen to which a link leads has opened over itself, the newest first: it would hide the news there. Does
 * nothing while an ad covers the app.
 */
export function closeForLink(screen: unknown) {
  const above = openOverlays.filter((overlay) => overlay.screen === screen).reverse();
  if (!isAppCovered.get()) for (const { close } of above) close();
}
