import { useState } from 'react';

/** For a long list: draws what is in sight, and what follows as soon as the player scrolls. Opening it waits for nothing else. */
export function useScrollAhead(windowSize = 3) {
  const [hasScrolled, setHasScrolled] = useState(false);
  return { windowSize: hasScrolled ? windowSize : 1, onScroll: () => setHasScrolled(true) };
}
