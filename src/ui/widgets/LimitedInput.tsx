import type { Ref } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';
import { dropSurplus } from './dropSurplus';

/**
 * A text field that may have a `maxLength`. An iPhone refuses every key once a field is full, and so the last Korean syllable
 * would stay without its vowel: there the field takes one character more, and drops it unless it completes the syllable.
 */
export function LimitedInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const { value, maxLength, onChangeText } = props;
  if (Platform.OS !== 'ios' || !maxLength || value === undefined) return <TextInput {...props} />;
  return (
    <TextInput
      {...props}
      maxLength={maxLength + 1}
      onChangeText={(typed) => onChangeText?.(dropSurplus(value, typed, maxLength))}
    />
  );
}
