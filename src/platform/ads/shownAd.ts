import { createValue } from '../createValue';
import type { AdKind } from './contract';

export interface ShownAd {
  kind: AdKind;
  /** Called once; `isWatched` when the player stayed to the end. */
  onClose: (isWatched: boolean) => void;
}

/** The ad that covers the app at the moment. */
export const shownAd = createValue<ShownAd | null>(null);
