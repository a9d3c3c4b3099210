import { useEffect, useRef } from 'react';
import { TextInput } from 'react-native';

/** The time in which the screen slides in: a keyboard that opened meanwhile would make it stutter. */
const DELAY_MS = 500;

/** Focuses the field once its screen has slid in, unless the player has already begun in another field. */
export function useFocusOnOpen() {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (!TextInput.State.currentlyFocusedInput()) field.current?.focus();
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return field;
}
