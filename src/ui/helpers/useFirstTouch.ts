import { useState } from 'react';

/** Until the player touches a long list, no more of it needs to be drawn than is in sight. `touches` goes to the list. */
export function useFirstTouch() {
  const [isTouched, setIsTouched] = useState(false);
  const handleTouch = () => setIsTouched(true);
  return {
    isTouched,
    touches: { onTouchStart: handleTouch, onScroll: handleTouch, scrollEventThrottle: 16 },
  };
}
