import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ContextType, PropsWithChildren } from 'react';
import { expect, it, vi } from 'vitest';
import { LostConnection } from '@/api/lostConnection';
import { createRetry } from '@/api/createRetry';
import { useDayGame } from './useDayGame';

const navigation = { isFocused: () => true, addListener: () => () => {} };
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext.Provider value={navigation as unknown as ContextType<typeof NavigationContext>}>
    {children}
  </NavigationContext.Provider>
);

/** A back end that has counted a play, though its answer gets lost. */
function createGame() {
  const keys: string[] = [];
  const askToStart = createRetry(async (_: void, key) => {
    keys.push(key);
    if (keys.length === 1) throw new LostConnection();
    return { id: 7 };
  });
  const load = vi.fn(async () => ({ played: 0 }));
  const countPlay = ({ played }: { played: number }) => ({ played: played + 1 });
  const visit = () =>
    renderHook(() => useDayGame({ load, askToStart, countPlay, overText: 'over' }), { wrapper });
  return { keys, load, visit };
}
const comeBackToApp = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));

it('keeps a play whose answer got lost for the next visit, and asks anew only in the lobby', async () => {
  const { keys, load, visit } = createGame();
  const first = visit();
  await act(() => expect(first.result.current.start()).rejects.toThrow());
  first.unmount();

  const { result } = visit();
  load.mockClear();
  await comeBackToApp();
  expect(load).toHaveBeenCalledTimes(1);
  await act(() => result.current.start());
  expect(new Set(keys).size).toBe(1);
  expect(result.current).toMatchObject({ play: { id: 7 }, page: { data: { played: 1 } }, isStarting: false });
  await comeBackToApp();
  expect(load).toHaveBeenCalledTimes(1);
  await act(async () => result.current.leave());
  expect(load).toHaveBeenCalledTimes(2);
});
