import { lazy, useState, type ComponentType } from 'react';

const waiting = new Set<() => Promise<unknown>>();

/** A screen whose code is fetched when it is first opened, or before when the player is likely to open it. */
export function lazyScreen(load: () => Promise<ComponentType>, isLikely = false): ComponentType {
  let Loaded: ComponentType | undefined;
  const fetch = async () => ({ default: (Loaded = await load()) });
  const Waiting = lazy(fetch);
  if (isLikely) waiting.add(fetch);
  return function LazyScreen() {
    // Chosen once: another component at a later drawing would build the screen anew.
    const [Screen] = useState(() => Loaded ?? Waiting);
    return <Screen />;
  };
}

/** Fetches the likely screens one after another, so that their first opening takes no longer than a second one. */
export async function fetchLikelyScreens() {
  for (const fetch of waiting) {
    waiting.delete(fetch);
    // Without a connection the screen is fetched when it is opened.
    await fetch().catch(() => {});
  }
}
