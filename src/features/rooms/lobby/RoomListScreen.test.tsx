import { NavigationRouteContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { navigationBar } from '@/platform/navigationBar';
import { createTestScreen } from '@/ui/page/testScreen';
import { RoomListScreen } from './RoomListScreen';

it('restores the colour of the phone’s navigation bar when the player returns from a room', () => {
  vi.stubGlobal('fetch', () => new Promise(() => {}));
  const setColor = vi.spyOn(navigationBar, 'setColor');
  const testScreen = createTestScreen();
  const route = { key: 'RoomList', name: 'RoomList', params: { gameId: 1, isPink: true } };
  render(
    <NavigationRouteContext.Provider value={route}>
      <RoomListScreen />
    </NavigationRouteContext.Provider>,
    { wrapper: testScreen.wrapper },
  );
  act(() => testScreen.setCovered(true));
  navigationBar.setColor('#000000');
  act(() => testScreen.setCovered(false));
  expect(setColor).toHaveBeenLastCalledWith('#FFF2FD');
});
