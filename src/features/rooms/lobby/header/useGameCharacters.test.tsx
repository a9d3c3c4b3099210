import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { GamesAPI } from '@/api/games';
import { createTestScreen } from '@/ui/page/testScreen';
import { useGameCharacters } from './useGameCharacters';

it('saves the last chosen character once, as soon as the player enters a room', () => {
  vi.spyOn(GamesAPI, 'setGameUser').mockReturnValue(new Promise(() => {}));
  const save = vi.spyOn(GamesAPI, 'updateGameUserCharacter').mockResolvedValue({} as never);
  const screen = createTestScreen();
  const { result, unmount } = renderHook(() => useGameCharacters(3), screen);
  act(() => result.current.choose(1));
  act(() => result.current.choose(2));
  expect(save).not.toHaveBeenCalled();
  act(() => screen.cover(true));
  unmount();
  expect(save).toHaveBeenCalledExactlyOnceWith({ characterId: 2, gameId: 3 });
});
