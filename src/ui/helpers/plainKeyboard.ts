import { Platform, type TextInputProps } from 'react-native';

/**
 * For user names, of which only small Latin letters and digits are kept. Some Android keyboards, such as Samsung's, go on with
 * a word as it was typed, and would write it a second time when a capital was made small: "M", "mMi". They do not in a field
 * for a visible password. A Korean iPhone opens its Korean keyboard in other fields, and no letter typed on it would appear.
 */
export const plainKeyboard: Pick<TextInputProps, 'keyboardType'> =
  Platform.select({
    android: { keyboardType: 'visible-password' },
    ios: { keyboardType: 'ascii-capable' },
  }) ?? {};
