import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Text } from '@/ui';
import { ReorderList } from './ReorderList';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const place = { button: 0, buttons: 1, clientX: 5, clientY: 5 };

test.each([50, 400])('a press of %d ms opens an entry', (duration) => {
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
  fireEvent.mouseDown(tab, place);
  act(() => void vi.advanceTimersByTime(duration));
  fireEvent.mouseUp(tab, { ...place, buttons: 0 });
  fireEvent.click(tab, place);
  act(() => void vi.advanceTimersByTime(500));
  expect(handlePress.mock.calls).toEqual([['pine']]);
  expect(handleReorder).not.toHaveBeenCalled();
});
