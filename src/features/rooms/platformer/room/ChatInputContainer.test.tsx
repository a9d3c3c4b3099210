import { act, render, screen } from '@testing-library/react';
import { Keyboard, type KeyboardEventListener } from 'react-native';
import { expect, it, vi } from 'vitest';
import { ChatInputContainer } from './ChatInputContainer';

it('calls onBlur when the keyboard is hidden but the field still has the focus', () => {
  let hide = (_event: Parameters<KeyboardEventListener>[0]) => {};
  vi.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    if (name === 'keyboardDidHide') hide = listener;
    return { remove() {} } as ReturnType<typeof Keyboard.addListener>;
  });
  const handleBlur = vi.fn();
  render(<ChatInputContainer longest={40} onSend={() => {}} onBlur={handleBlur} />);
  act(() => screen.getByRole('textbox').focus());
  expect(handleBlur).not.toHaveBeenCalled();
  act(() => hide({} as Parameters<KeyboardEventListener>[0]));
  expect(handleBlur).toHaveBeenCalledTimes(1);
});
