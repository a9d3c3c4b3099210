import { useEffect, useRef } from 'react';
import { Alert, AppState } from 'react-native';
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
  const shown = useRef<ShownAlert>(undefined);
  useEffect(() => {
    const show = () => {
      if (!next || next === shown.current || AppState.currentState !== 'active') return;
      shown.current = next;
      const { title, message, buttons, cancelable, onDismiss } = next;
      Alert.alert(
        title,
        message,
        buttons.map(({ text = okText, style, onPress }) => ({
          text,
          style,
          onPress: () => closeAlert(next, onPress),
        })),
        { cancelable, onDismiss: () => closeAlert(next, onDismiss) },
      );
    };
    show();
    return onReturn(show);
  }, [next, okText]);
  return null;
};
