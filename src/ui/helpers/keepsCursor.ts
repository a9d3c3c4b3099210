import { Platform, type TextInputProps } from 'react-native';

/** For a field that is sent again and again: the return key leaves the cursor where it is. */
export const keepsCursor: TextInputProps =
  Platform.OS === 'web' ? { blurOnSubmit: false } : { submitBehavior: 'submit' };
