import { useEffect, useRef } from 'react';
import { Alert, AppState, Platform } from 'react-native';
import { onReturn } from '../onReturn';
import { useValue } from '../useValue';
import type { AlertHostComponent } from './contract';
import { closeAlert, queue, type ShownAlert } from './queue';

/**
 * Shows the alerts as the phone's own dialogs, one at a time. Android drops an alert when the next one comes, or if an ad,
 * the store or another app is in front: so each waits here until the player can see it.
 */
export const SystemAlerts: AlertHostComponent = ({ okText }) => {
  const [next] = useValue(queue);
  const shown = useRef<{ alert: ShownAlert }>(undefined);
  useEffect(() => {
    const show = () => {
      if (!next || next === shown.current?.alert || AppState.currentState !== 'active') return;
      const own = { alert: next };
      shown.current = own;
      const { title, message, buttons, cancelable, onDismiss } = next;
      Alert.alert(
        title,
        message,
        buttons.map(({ text = okText, style, onPress }) => ({
          text,
          style,
          onPress: () => closeAlert(next, onPress),
        })),
        {
          cancelable,
          // Android also calls this when the same alert is shown again: that must not answer it.
          onDismiss: () => shown.current === own && closeAlert(next, onDismiss),
        },
      );
    };
    show();
    return onReturn(() => {
      // If an alert comes in the moment in which the player leaves the game, Android drops it without a word, and all later ones
      // would wait for its answer. So an open alert is shown again when the player comes back.
      if (Platform.OS !== 'ios') shown.current = undefined;
      show();
    });
  }, [next, okText]);
  return null;
};
