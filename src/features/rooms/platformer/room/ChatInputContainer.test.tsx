import { act, render, screen } from '@testing-library/react';
import { Keyboard, type KeyboardEventListener } from 'react-native';
import { expect, it, vi } from 'vitest';
import { ChatInputContainer } from './ChatInputContainer';

it('tells that nobody writes any more when the keyboard goes and leaves the field its focus', () => {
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
