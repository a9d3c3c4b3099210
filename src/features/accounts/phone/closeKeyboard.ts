import { Keyboard } from 'react-native';

const CLOSING_MS = 100;

/** Resolves when the keyboard is out of the way of what comes next. */
export function closeKeyboard(): Promise<void> {
  Keyboard.dismiss();
  return new Promise((resolve) => setTimeout(resolve, CLOSING_MS));
}
