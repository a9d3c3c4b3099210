import { createValue } from '@/platform/createValue';

/** What a press does comes right after the finger has gone. */
const PRESS_MS = 50;
/** A finger that rests for so long presses nothing. */
const LONGEST_MS = 700;

/**
 * Whether somebody is touching the list just now: `props` go to the view around it. What would push the list down waits
 * so long, else the finger lifts from another button than it touched, and nothing is pressed.
 */
export function createTouchHold() {
  const isHeld = createValue(false);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const endIn = (delay: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => isHeld.set(false), delay);
  };
  const hold = () => {
    endIn(LONGEST_MS);
    if (!isHeld.get()) isHeld.set(true);
  };
  const letGo = () => {
    if (isHeld.get()) endIn(PRESS_MS);
  };
  // Phones know touches alone, a mouse is a pointer.
  return {
    isHeld,
    props: { onTouchStart: hold, onTouchEnd: letGo, onPointerDown: hold, onPointerUp: letGo },
  };
}

export type TouchHold = ReturnType<typeof createTouchHold>;
