import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { createTestScreen } from '../page/testScreen';
import { Overlay } from './Overlay';

it('waits with its screen while a pressed notification has opened another one above', () => {
  const testScreen = createTestScreen();
  const close = vi.fn();
  render(<Overlay isVisible onBackdropPress={close} label="Shop" />, testScreen);
  act(() => testScreen.cover(true));
  expect(screen.queryByRole('dialog')).toBeNull();
  fireEvent.keyDown(document, { key: 'Escape' });
  expect(close).not.toHaveBeenCalled();
  act(() => testScreen.cover(false));
  expect(screen.getByRole('dialog')).toBeTruthy();
});
