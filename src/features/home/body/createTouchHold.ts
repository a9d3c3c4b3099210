import { createValue } from '@/platform/createValue';

/** Longer than a press lasts. */
const HOLD_MS = 700;

/**
 * Whether somebody is touching the list just now: `props` go to the view around it. What would push the list down waits
 * so long, else the finger lifts from another button than it touched, and nothing is pressed.
 */
export function createTouchHold() {
  const isHeld = createValue(false);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const hold = () => {
    clearTimeout(timer);
    timer = setTimeout(() => isHeld.set(false), HOLD_MS);
    if (!isHeld.get()) isHeld.set(true);
  };
  // Phones know touches alone, a mouse is a pointer.
  return { isHeld, props: { onTouchStart: hold, onPointerDown: hold } };
}

export type TouchHold = ReturnType<typeof createTouchHold>;
