import { alert } from '@/platform/alert';
import { SessionEnded } from './SessionEnded';

/**
 * Tells the player that a request failed. Screens say so only through this function: it keeps silent when the
 * request's session has ended, for the screen that asked is gone and the player knows.
 */
export function tellFailure(error: unknown, title: string, message?: string): void {
  if (!(error instanceof SessionEnded)) alert(title, message);
}
