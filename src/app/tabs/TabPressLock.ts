import { createPressLock } from '@/platform/createPressLock';

const TAB_LOCK_MS = 200;
export const NPC_ANIMATION_MS = 1300;

/**
 * Ignores presses that follow each other too fast: on the middle button until its animation has ended, on the other tabs for
 * a moment after any of them was pressed.
 */
export class TabPressLock {
  private readonly pressTab = createPressLock(TAB_LOCK_MS);
  private readonly pressNpc = createPressLock(NPC_ANIMATION_MS);

  accepts(tab: string): boolean {
    return tab === 'NPCNavigation' ? this.pressNpc() : this.pressTab();
  }
}
