import { Keyboard } from 'react-native';

/** Goes on when the keyboard is on its way out: the next screen then gets its whole height at once. */
export function closeKeyboard(goOn: () => void) {
  Keyboard.dismiss();
  setTimeout(goOn, 100);
}
