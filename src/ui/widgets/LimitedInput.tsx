import type { Ref } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';
import { dropSurplus } from './dropSurplus';

const HANGUL = /[ㄱ-ㆎ가-힣]/;

/** The vowel of the last Korean syllable, and the dot with which some keyboards begin it. */
const SPARE = 2;

/**
 * A text field that may have a `maxLength`. An iPhone refuses every key once a field is full, and so the last Korean syllable
 * would stay without its vowel: there a field with Korean letters takes more, and drops what does not complete the syllable.
 * Other fields do not: dropping a letter would end the choice of a Japanese or Chinese word.
 */
export function LimitedInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const { value, maxLength, onChangeText } = props;
  if (Platform.OS !== 'ios' || !maxLength || !value || !HANGUL.test(value)) return <TextInput {...props} />;
  return (
    <TextInput
      {...props}
      maxLength={maxLength + SPARE}
      onChangeText={(typed) => onChangeText?.(dropSurplus(value, typed, maxLength))}
    />
  );
}
