import { act, render } from '@testing-library/react';
import { Alert, AppState } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import type { AlertButton, AlertOptions } from './contract';
import { enqueueAlert } from './queue';
import { SystemAlerts } from './SystemAlerts';

afterEach(() => void vi.restoreAllMocks());

it('shows alerts one at a time, and only while the app is in front', async () => {
  const shown: { title: string; buttons: AlertButton[]; options: AlertOptions }[] = [];
  vi.spyOn(Alert, 'alert').mockImplementation((title, _message, buttons = [], options = {}) => {
    shown.push({ title, buttons: buttons as AlertButton[], options: options as AlertOptions });
  });
  const state = vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  const [again, stay] = [vi.fn(), vi.fn()];
  render(<SystemAlerts okText="확인" />);
  act(() => {
    enqueueAlert('No ad', '', [{ text: 'Again', onPress: again }]);
    enqueueAlert('Leave?', '', [{ text: 'Yes' }], { cancelable: true, onDismiss: stay });
    enqueueAlert('Saved');
  });
  expect(shown).toEqual([]);
  state.mockReturnValue('active');
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  expect(shown.map(({ title }) => title)).toEqual(['No ad']);
  act(() => shown[0]?.buttons[0]?.onPress?.());
  expect(again).toHaveBeenCalledOnce();
  act(() => shown[1]?.options.onDismiss?.());
  expect(stay).toHaveBeenCalledOnce();
  expect(shown.map(({ title, buttons }) => `${title} ${buttons[0]?.text}`)).toEqual([
    'No ad Again',
    'Leave? Yes',
    'Saved 확인',
  ]);
});

it('shows an alert again that Android has dropped because the player was just leaving', async () => {
  const dismissals: (() => void)[] = [];
  vi.spyOn(Alert, 'alert').mockImplementation((_title, _message, _buttons, options) => {
    // Android closes the previous alert, and reports that.
    dismissals.at(-1)?.();
    dismissals.push(() => options?.onDismiss?.());
  });
  const state = vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('active');
  const stay = vi.fn();
  render(<SystemAlerts okText="OK" />);
  act(() => enqueueAlert('Leave?', '', [{ text: 'Yes' }], { cancelable: true, onDismiss: stay }));
  for (const now of ['background', 'active'] as const) {
    state.mockReturnValue(now);
    await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  }
  expect([dismissals.length, stay.mock.calls.length]).toEqual([2, 0]);
  act(() => dismissals.at(-1)?.());
  expect(stay).toHaveBeenCalledOnce();
});
