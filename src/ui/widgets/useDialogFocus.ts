import { useEffect, useRef } from 'react';
import { Platform, type View } from 'react-native';

/**
 * In browsers the keyboard and screen readers follow the focus: it goes into the dialog when it opens, and back to the
 * button that opened it. Put the ref on the view around the dialog.
 */
export function useDialogFocus() {
  const around = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const opener = document.activeElement;
    const dialog = (around.current as unknown as HTMLElement).querySelector<HTMLElement>('[role=dialog]');
    // A field that focuses itself keeps the focus.
    if (dialog && !dialog.contains(opener)) dialog.focus({ preventScroll: true });
    return () => {
      // Back in a text field, a phone would bring its keyboard up again.
      if (opener instanceof HTMLElement && opener.getAttribute('role') === 'button')
        opener.focus({ preventScroll: true });
    };
  }, []);
  return around;
}
