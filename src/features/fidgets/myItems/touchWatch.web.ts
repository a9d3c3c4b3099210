/** Props by which a view reports a press and its end, even outside the view. A mouse sends no touch events. */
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
