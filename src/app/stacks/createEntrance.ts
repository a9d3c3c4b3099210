import type { Entrance } from '@/ui/page';

/** Delays a screen's transition for as long as any part of the screen holds it back. */
export function createEntrance() {
  let holders = 0;
  let come: (() => void) | undefined;
  const entrance: Entrance = {
    hold() {
      holders += 1;
      return () => {
        holders -= 1;
        if (holders === 0) come?.();
      };
    },
  };
  /** Call this when the screen's content is mounted, which may have called `hold`. The returned function cancels `begin`. */
  const open = (card: HTMLElement, begin: () => void) => {
    come = () => {
      come = undefined;
      card.style.display = '';
      begin();
    };
    // Hidden while it is held back: its first frame would take the longest to draw, and be almost empty.
    if (holders > 0) card.style.display = 'none';
    else come();
    return () => {
      come = undefined;
    };
  };
  return { entrance, open };
}
