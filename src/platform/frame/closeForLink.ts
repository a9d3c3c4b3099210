import { useEffect, useEffectEvent } from 'react';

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

/** Closes what the screen to which a link leads has opened over itself, the newest first: it would hide the news there. */
export function closeForLink(screen: unknown) {
  const above = openOverlays.filter((overlay) => overlay.screen === screen).reverse();
  for (const { close } of above) close();
}
