import { NavigationRouteContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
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
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <RoomListScreen />
      </SafeAreaInsetsContext.Provider>
    </NavigationRouteContext.Provider>,
    { wrapper: testScreen.wrapper },
  );
  act(() => testScreen.setCovered(true));
  navigationBar.setColor('#000000');
  act(() => testScreen.setCovered(false));
  expect(setColor).toHaveBeenLastCalledWith('#FFF2FD');
});
