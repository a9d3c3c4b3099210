import { useState } from 'react';

/**
 * Until the player touches a long list, or comes to it by keyboard, no more of it needs to be drawn than is in sight.
 * Give the list the `touchProps`.
 */
export function useFirstTouch() {
  const [isTouched, setIsTouched] = useState(false);
  const handleTouch = () => setIsTouched(true);
  return {
    isTouched,
    touchProps: {
      onTouchStart: handleTouch,
      onFocus: handleTouch,
      onScroll: handleTouch,
      scrollEventThrottle: 16,
    },
  };
}
