/** The props that tell of every touch on a view, whoever answers it. */
export const touchWatch = (onStart?: () => void, onEnd?: () => void) => ({
  onTouchStart: onStart,
  onTouchEnd: onEnd,
  onTouchCancel: onEnd,
});
