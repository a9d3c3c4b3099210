import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { GamesAPI } from '@/api/games';
import type { GameInfo } from '@/api/games/records';
import { RoomsAPI } from '@/api/rooms';
import type { RoomInfo } from '@/api/rooms/records';
import { createTestScreen } from '@/ui/page/testScreen';
import { useRooms } from '../useRooms';
import { useGameCharacters } from './useGameCharacters';

it.each([
  ['enters a room', true],
  ['leaves the lobby', false],
])('saves the last chosen character once, as soon as the player %s', async (_, entersRoom) => {
  vi.spyOn(GamesAPI, 'setGameUser').mockReturnValue(new Promise(() => {}));
  vi.spyOn(RoomsAPI, 'getAvailableRoomsV3').mockResolvedValue({ statusCode: 201, rooms: [] });
  const save = vi.spyOn(GamesAPI, 'updateGameUserCharacter').mockResolvedValue({} as never);
  save.mockClear();
  vi.spyOn(RoomsAPI, 'enterRoom').mockReturnValue(new Promise(() => {}));
  const screen = createTestScreen();
  const { result, unmount } = renderHook(
    () => ({
      ...useGameCharacters(3),
      ...useRooms({ game: { id: 3, type: 2, rule: 1 } as GameInfo, serverId: 21 }),
    }),
    screen,
  );
  act(() => result.current.choose(1));
  act(() => result.current.choose(2));
  expect(save).not.toHaveBeenCalled();
  if (entersRoom) {
    await act(async () => result.current.enterRoom({ id: 4, roomType: 0 } as RoomInfo));
    // Before the room has opened: it asks for everybody's character as soon as it opens.
    expect(save).toHaveBeenCalledOnce();
  }
  // Another screen covers the lobby, then the lobby closes.
  act(() => screen.setCovered(true));
  unmount();
  expect(save).toHaveBeenCalledExactlyOnceWith({ characterId: 2, gameId: 3 });
});
