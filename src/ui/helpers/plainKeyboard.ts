import { Platform, type TextInputProps } from 'react-native';

/**
 * For fields that make capital letters small. Some Android keyboards, such as Samsung's, go on with the word as it was typed,
 * and would write it a second time: "M", "mMi". They do not in a field for a visible password.
 */
export const plainKeyboard: Pick<TextInputProps, 'keyboardType'> =
  Platform.OS === 'android' ? { keyboardType: 'visible-password' } : {};
