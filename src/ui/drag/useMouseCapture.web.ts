import { useRef, type PointerEvent } from 'react';

/** When a view last captured the mouse. The mouse leaves nested views at the same moment: only the innermost captures it. */
let heldAt = 0;

/** Lets a drag go on when the mouse leaves the view with its button pressed. */
export function useMouseCapture() {
  const isPressed = useRef(false);
  return {
    onPointerEnter: () => void (isPressed.current = false),
    onPointerDown: () => void (isPressed.current = true),
    onPointerLeave(event: PointerEvent<HTMLElement>) {
      const { pointerType, buttons, pointerId, timeStamp, currentTarget } = event;
      if (!isPressed.current || pointerType !== 'mouse' || !buttons || heldAt === timeStamp) return;
      heldAt = timeStamp;
      currentTarget.setPointerCapture(pointerId);
    },
  } as object;
}
