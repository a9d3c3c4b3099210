import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { expect, it, vi } from 'vitest';
import { crashReports } from '@/platform/crashReports';
import { createStack } from './createStack';
import { lazyScreen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';

const Stack = createStack();

const wholeScreen = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

function open(Screen: React.ComponentType) {
  const navigation = createNavigationContainerRef<{ Home: undefined; Draw: undefined }>();
  render(
    <SafeAreaProvider initialMetrics={wholeScreen}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}>
          <Stack.Screen name="Home">{() => 'The tabs'}</Stack.Screen>
          <Stack.Screen name="Draw" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  act(() => navigation.navigate('Draw'));
  return navigation;
}
const loadingError = Object.assign(new Error('Loading module failed'), { name: 'AsyncRequireError' });
const tryAgain = () => act(async () => screen.getByRole('button', { name: 'Try again' }).click());

it('shows an error when a screen crashes, and renders it again with "Try again"', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  open(() => {
    if (isBroken) throw new Error('a fidget without a name');
    return 'The machine';
  });
  expect(screen.getByRole('alert').textContent).toContain('unexpected error');
  isBroken = false;
  await tryAgain();
  expect(screen.getByText('The machine')).toBeTruthy();
  vi.restoreAllMocks();
});

it('shows a spinner while the code of a screen loads, but not at once', async () => {
  vi.useFakeTimers();
  let arrive: (code: { Machine: React.ComponentType }) => void = () => {};
  open(lazyScreen(() => new Promise((resolve) => (arrive = resolve))));
  const isWaiting = () => screen.queryByRole('progressbar') !== null;
  expect(isWaiting()).toBe(false);
  await act(() => vi.advanceTimersByTimeAsync(200));
  expect(isWaiting()).toBe(true);
  await act(async () => arrive({ Machine: () => 'The machine' }));
  expect(screen.getByText('The machine')).toBeTruthy();
  vi.useRealTimers();
});

it('shows a connection error when the code of a screen fails to load, and "Try again" loads it', async () => {
  vi.useFakeTimers();
  let isLost = true;
  const load = vi.fn(async () => {
    if (isLost) throw loadingError;
    return { Machine: () => 'The machine' };
  });
  open(lazyScreen(load));
  await act(() => vi.advanceTimersByTimeAsync(600));
  expect(screen.getByRole('alert').textContent).toBe('Internet connection error');
  isLost = false;
  await tryAgain();
  expect(screen.getByText('The machine')).toBeTruthy();
  // Twice before the message appears, then once by "Try again".
  expect(load).toHaveBeenCalledTimes(3);
  vi.useRealTimers();
});

it('reports an error in the code of a screen as a crash, not as a lost connection', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const report = vi.spyOn(crashReports, 'recordError');
  const fault = new TypeError('undefined is not a function');
  open(lazyScreen(() => Promise.reject(fault)));
  expect((await screen.findByRole('alert')).textContent).toContain('unexpected error');
  expect(report).toHaveBeenCalledWith(fault);
  vi.restoreAllMocks();
});

it('Escape, like the back button, closes a screen whose code is still loading or has failed to load', async () => {
  vi.useFakeTimers();
  const Machine = lazyScreen(() => Promise.reject(loadingError));
  const navigation = open(Machine);
  const leave = () => {
    fireEvent.keyDown(document.body, { key: 'Escape' });
    expect(navigation.getCurrentRoute()?.name).toBe('Home');
  };
  leave();
  act(() => navigation.navigate('Draw'));
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(screen.getByRole('alert')).toBeTruthy();
  leave();
  vi.useRealTimers();
});
