const TAB_LOCK_MS = 200;
export const NPC_PLAY_MS = 1300;

/**
 * Keeps fast repeated presses from switching tabs. The middle button waits for its own animation; the other tabs share
 * a short lock. Neither stops the other.
 */
export class TabGuard {
  private isLocked = false;
  private isPlaying = false;

  accepts(tab: string): boolean {
    if (tab === 'NPCNavigation') {
      if (this.isPlaying) return false;
      this.isPlaying = true;
      setTimeout(() => (this.isPlaying = false), NPC_PLAY_MS);
      return true;
    }
    if (this.isLocked) return false;
    this.isLocked = true;
    setTimeout(() => (this.isLocked = false), TAB_LOCK_MS);
    return true;
  }
}
