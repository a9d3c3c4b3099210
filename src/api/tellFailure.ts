import { alert } from '@/platform/alert';
import { SessionEnded } from './SessionEnded';

/**
 * Tells the player that a request failed. Use it in place of `alert`: it shows nothing for requests of a player who
 * has been signed out meanwhile.
 */
export function tellFailure(error: unknown, title: string, message?: string): void {
  if (!(error instanceof SessionEnded)) alert(title, message);
}
