import { useValue } from '@/platform/useValue';
import { auth } from '@/session';
import { GameRoom, type GameRoomState } from './GameRoom';
import { useCreateAndEnter } from './useCreateAndEnter';

/**
 * Keeps the player in the room of a game while the screen is open, and follows who is there and who is the host.
 * `reloadRoom` asks the back end for that at once.
 */
export function useRoomMembers(roomId: number): GameRoomState & { reloadRoom: () => Promise<void> } {
  const gameRoom = useCreateAndEnter(() => new GameRoom(roomId, auth.getState().userInfo.uid));
  const state = useValue(gameRoom.state);
  return { ...state, reloadRoom: gameRoom.reloadRoom };
}
