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
  // `fireEvent` returns false when the game has taken the press.
  const isIgnoredByGame = (target: Element) => fireEvent.keyDown(target, { key: 'ArrowLeft' });
  expect(isIgnoredByGame(document.body)).toBe(false);
  expect(press).toHaveBeenCalledExactlyOnceWith('left');
  expect(isIgnoredByGame(screen.getByRole('textbox'))).toBe(true);
  act(() => testScreen.setCovered(true));
  expect(isIgnoredByGame(document.body)).toBe(true);
  expect(press).toHaveBeenCalledTimes(1);
  act(() => testScreen.setCovered(false));
  fireEvent.keyDown(document.body, { key: 'ArrowRight' });
  expect(press).toHaveBeenLastCalledWith('right');
});
