import { Dimensions, TextInput } from 'react-native';
import type { Viewport } from './measureFrame';

/** Lets the toolkit's browser side answer as on a phone, for the app and for its libraries. */
export function adaptToolkit(phone: Viewport) {
  // It would give the monitor for the screen, and the whole page for the window.
  const dimensions = { ...phone, scale: window.devicePixelRatio, fontScale: 1 };
  Dimensions.get = () => dimensions;

  // It knows the focused field only by the older name, and the stack of screens asks by the newer one.
  const state = TextInput.State as unknown as Record<
    'currentlyFocusedInput' | 'currentlyFocusedField',
    (() => unknown) | undefined
  >;
  state.currentlyFocusedInput ??= state.currentlyFocusedField;
}
