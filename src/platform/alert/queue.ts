import { createValue } from '../createValue';
import type { AlertButton, AlertOptions, ShowAlert } from './contract';

export interface ShownAlert extends AlertOptions {
  id: number;
  title: string;
  message?: string;
  /** Never empty; a button without a text shows "OK". */
  buttons: AlertButton[];
}

/** The alerts that wait, the one on screen first. */
export const queue = createValue<readonly ShownAlert[]>([]);
let lastId = 0;

export const enqueueAlert: ShowAlert = (title, message, buttons, options) => {
  const isWaiting = queue.get().some((other) => other.title === title && other.message === message);
  // When several requests fail together, the player sees their common notice only once.
  if (isWaiting && !buttons?.length) return;
  lastId += 1;
  const shown = { ...options, id: lastId, title, message, buttons: buttons?.length ? buttons : [{}] };
  queue.set([...queue.get(), shown]);
};

/** Closes the alert, then calls `answer`. A second tap on a closing alert does nothing. */
export function closeAlert({ id }: ShownAlert, answer?: () => void) {
  const [first, ...rest] = queue.get();
  if (first?.id !== id) return;
  queue.set(rest);
  answer?.();
}

/** For the back button: closes an alert that can be cancelled or has only one button. Others wait for an answer. */
export function closeIfDismissible(alert: ShownAlert) {
  if (alert.cancelable) return closeAlert(alert, alert.onDismiss);
  const button =
    alert.buttons.find(({ style }) => style === 'cancel') ??
    (alert.buttons.length === 1 ? alert.buttons[0] : undefined);
  if (button) closeAlert(alert, button.onPress);
}
