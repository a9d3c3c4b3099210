import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { SCREEN_WIDTH } from '@/ui';
import { Levers } from './Levers';

it('lets a mouse pull the second lever even if no release of the first was reported', () => {
  const onPulled = vi.fn();
  render(<Levers height={288} stopped={[]} onTouch={() => undefined} onPulled={onPulled} />);
  screen.getAllByRole('button').forEach((lever, side) => {
    const at = (clientY: number) => ({ clientX: side * (SCREEN_WIDTH - 1), clientY, buttons: 1 });
    fireEvent.mouseDown(lever, at(100));
    fireEvent.mouseMove(lever, at(200));
  });
  expect(onPulled.mock.calls).toEqual([[0], [1]]);
});
