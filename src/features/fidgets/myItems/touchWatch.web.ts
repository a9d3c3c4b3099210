/** A mouse sends no touches, and may let go far from where it was pressed. */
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
