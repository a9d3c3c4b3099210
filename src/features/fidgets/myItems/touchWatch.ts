/** Props by which a view reports every touch, also one that another view handles. */
export const touchWatch = (onStart?: () => void, onEnd?: () => void) => ({
  onTouchStart: onStart,
  onTouchEnd: onEnd,
  onTouchCancel: onEnd,
});
