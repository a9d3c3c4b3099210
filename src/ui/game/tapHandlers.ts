import { activatedByScreenReader } from '../theme/noPressDelay';

/** Touches, not presses: each finger counts separately, at the moment in which it comes down. */
export const tapHandlers = (onDown: () => void, onUp?: () => void): object => ({
  onTouchStart: onDown,
  onTouchEnd: onUp,
  onTouchCancel: onUp,
  ...activatedByScreenReader(() => {
    onDown();
    onUp?.();
  }),
});
