import { useValue } from '@/platform/useValue';
import { auth } from '@/session';
import { GameRoom, type GameRoomState } from './GameRoom';
import { useSeat } from './useSeat';

/** Sits in the room of a game as long as the screen is open: who else is there, and who of them is the host. */
export function useRoomMembers(roomId: number): GameRoomState & { look: () => Promise<void> } {
  const gameRoom = useSeat(() => new GameRoom(roomId, auth.getState().userInfo.uid));
  const state = useValue(gameRoom.state);
  return { ...state, look: gameRoom.look };
}
