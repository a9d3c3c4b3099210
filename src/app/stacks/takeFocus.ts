import { returnLaterTo } from '@/platform/frame/holdFocus';
import { returnFocus } from '@/platform/frame/returnFocus';

/** Moves the focus into a screen's `card`: to `last`, where it was before, or else to the card itself. */
export function takeFocus(card: HTMLElement, last: Element | null) {
  const { activeElement } = document;
  // `card.parentElement` holds all screens of the stack, but no overlays.
  const isLost = activeElement === document.body || card.parentElement?.contains(activeElement);
  // An overlay keeps the focus, and so does a field of this screen that has focused itself.
  if (!isLost && last) returnLaterTo(last);
  if (!isLost || card.contains(activeElement)) return;
  returnFocus(last);
  if (!card.contains(document.activeElement)) card.focus({ preventScroll: true });
}
