import type { Unsubscribe } from '../Unsubscribe';

export interface BackButton {
  /** Asked newest first; the first that answers true has used the press up. */
  addListener(handler: () => boolean): Unsubscribe;
}
