import { Platform, type TextInputProps } from 'react-native';

/** For fields that send one text after another: the return key sends and leaves the cursor in the field. */
export const keepsCursorAfterSending: TextInputProps =
  Platform.OS === 'web' ? { blurOnSubmit: false } : { submitBehavior: 'submit' };
