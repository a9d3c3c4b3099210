import { SERVER_TYPE_NUMBER } from '@/api/rooms/records';
import { ThemeColors } from '@/ui';
import type { LobbyLook } from './lobbyLook';

/**
 * The colour of the buttons for a "server", one of a game's groups of rooms: the lobby's own colour, if it has one; else blue
 * where mystery boxes are traded, else pink.
 */
export function serverColour(serverType: number | undefined, { accent }: LobbyLook): string {
  if (accent) return accent;
  return serverType === SERVER_TYPE_NUMBER.RANDOM_TRADE ? ThemeColors.skyBlue : ThemeColors.primary;
}
