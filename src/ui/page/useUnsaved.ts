import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { askToLeave } from './askToLeave';

/**
 * Asks before anything takes away a screen with changes that nobody has saved: a pressed notice leads home as well as
 * the screen's own way out. Answers what to call when the screen itself is about to leave, saved or by choice.
 */
export function useUnsaved(hasChanges: () => boolean): () => void {
  const navigation = useNavigation();
  const isFree = useRef(false);
  const check = useEffectEvent((stay: () => void, goOn: () => void) => {
    if (isFree.current || !hasChanges()) return;
    stay();
    askToLeave(goOn);
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) =>
        check(
          () => event.preventDefault(),
          () => navigation.dispatch(event.data.action),
        ),
      ),
    [navigation],
  );
  return () => void (isFree.current = true);
}
