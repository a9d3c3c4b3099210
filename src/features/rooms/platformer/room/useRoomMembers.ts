import { useValue } from '@/platform/useValue';
import { auth } from '@/session';
import { GameRoom, type GameRoomState } from './GameRoom';
import { useCreateAndEnter } from './useCreateAndEnter';

export interface GameRoomHandle extends GameRoomState {
  /** Asks the back end at once who is there, who is the host and what is played. */
  reloadRoom: () => Promise<void>;
}

/** Keeps the player in the room of a game while the screen is open, and follows who is there and who is the host. */
export function useRoomMembers(roomId: number): GameRoomHandle {
  const gameRoom = useCreateAndEnter(() => new GameRoom(roomId, auth.getState().userInfo.uid));
  const state = useValue(gameRoom.state);
  return { ...state, reloadRoom: gameRoom.reloadRoom };
}
