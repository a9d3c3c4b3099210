import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { createTestScreen } from '../page/testScreen';
import { useArrowPresses } from './useArrowPresses';

it('reports arrow presses, but not from text fields or while another screen covers the game', () => {
  const press = vi.fn();
  function Game() {
    useArrowPresses(press);
    return <input />;
  }
  const testScreen = createTestScreen();
  render(<Game />, { wrapper: testScreen.wrapper });
  const isLeftToBrowser = (target: Element) => fireEvent.keyDown(target, { key: 'ArrowLeft' });
  expect(isLeftToBrowser(document.body)).toBe(false);
  expect(press).toHaveBeenCalledExactlyOnceWith('left');
  expect(isLeftToBrowser(screen.getByRole('textbox'))).toBe(true);
  act(() => testScreen.cover(true));
  expect(isLeftToBrowser(document.body)).toBe(true);
  expect(press).toHaveBeenCalledTimes(1);
  act(() => testScreen.cover(false));
  fireEvent.keyDown(document.body, { key: 'ArrowRight' });
  expect(press).toHaveBeenLastCalledWith('right');
});
