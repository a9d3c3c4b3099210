import { createPressLock } from '@/platform/createPressLock';

const TAB_LOCK_MS = 200;
export const NPC_PLAY_MS = 1300;

/**
 * Keeps fast repeated presses from switching tabs. The middle button waits for its own animation; the other tabs share
 * a short lock. Neither stops the other.
 */
export class TabGuard {
  private readonly pressTab = createPressLock(TAB_LOCK_MS);
  private readonly pressNpc = createPressLock(NPC_PLAY_MS);

  accepts(tab: string): boolean {
    return tab === 'NPCNavigation' ? this.pressNpc() : this.pressTab();
  }
}
