import { Platform } from 'react-native';
import { activatedBy } from '../theme/atOnce';

/** Who plays by keyboard or screen reader cannot drag: for them a press does what a drag would. */
export function pressedWithoutDrag(act: () => void): object {
  if (Platform.OS !== 'web') return activatedBy(act);
  return {
    tabIndex: 0,
    onKeyDown(event: { key: string; repeat: boolean; preventDefault(): void }) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      if (!event.repeat) act();
    },
    // A finger or a mouse has dragged already; its click counts the presses, that of a screen reader has none.
    onClick: ({ detail }: { detail: number }) => detail === 0 && act(),
  };
}
