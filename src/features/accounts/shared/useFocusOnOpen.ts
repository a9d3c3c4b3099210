import { useEffect, useRef } from 'react';
import { TextInput } from 'react-native';

/** A keyboard that opens while the screen still slides in would make it stutter. */
const DELAY_MS = 500;

/** Focuses the field once its screen stands, unless the player has already begun elsewhere. */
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
