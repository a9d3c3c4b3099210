/**
 * Props by which a view reports that a press on it begins, and that it ends, even outside the view. Uses pointer events: a mouse
 * sends no touch events.
 */
export const touchWatch = (onStart?: () => void, onEnd?: () => void): object => ({
  onPointerDown() {
    onStart?.();
    const end = () => {
      window.removeEventListener('pointerup', end);
      window.removeEventListener('pointercancel', end);
      onEnd?.();
    };
    window.addEventListener('pointerup', end);
    window.addEventListener('pointercancel', end);
  },
});
