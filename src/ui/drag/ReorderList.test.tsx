import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Text } from '@/ui';
import { ReorderList } from './ReorderList';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pointer = { button: 0, buttons: 1, clientX: 5, clientY: 5 };

test.each([50, 400])('calls onPress, not onReorder, for a press of %d ms', (duration) => {
  const [handlePress, handleReorder] = [vi.fn(), vi.fn()];
  render(
    <ReorderList
      entries={['oak', 'pine']}
      keyOf={String}
      nameOf={String}
      width={80}
      onPress={handlePress}
      onReorder={handleReorder}
      renderEntry={(name) => <Text>{name}</Text>}
    />,
  );
  const tab = screen.getByRole('tab', { name: 'pine' });
  fireEvent.mouseDown(tab, pointer);
  act(() => void vi.advanceTimersByTime(duration));
  fireEvent.mouseUp(tab, { ...pointer, buttons: 0 });
  fireEvent.click(tab, pointer);
  act(() => void vi.advanceTimersByTime(500));
  expect(handlePress.mock.calls).toEqual([['pine']]);
  expect(handleReorder).not.toHaveBeenCalled();
});
