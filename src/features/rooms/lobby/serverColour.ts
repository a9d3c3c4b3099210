import { SERVER_TYPE_NUMBER } from '@/api/rooms/records';
import { ThemeColors } from '@/ui';
import type { LobbyLook } from './lobbyLook';

/** Mystery boxes are blue throughout the lobby, everything else has the colour of its look. */
export function serverColour(serverType: number | undefined, { accent }: LobbyLook): string {
  if (accent) return accent;
  return serverType === SERVER_TYPE_NUMBER.RANDOM_TRADE ? ThemeColors.skyBlue : ThemeColors.primary;
}
