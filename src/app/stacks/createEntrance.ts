import type { Entrance } from '@/ui/page';

/** For a screen that comes when nobody holds it back any more. */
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
  /** To be called once those who may hold it are there. Answers how to call it off. */
  const open = (card: HTMLElement, begin: () => void) => {
    come = () => {
      come = undefined;
      card.style.display = '';
      begin();
    };
    // Its first frame would be the dearest one, with next to nothing in it.
    if (holders > 0) card.style.display = 'none';
    else come();
    return () => {
      come = undefined;
    };
  };
  return { entrance, open };
}
