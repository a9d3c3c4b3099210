import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createShield } from './createShield';
import { elementOf } from './elementOf';

/**
 * Catches presses that were meant for the previous screen, again after each change of `contentId`. In browsers the shield is
 * never removed, but lets touches pass after a while: adding and removing it would cost up to a tenth of the time in which a
 * screen is drawn.
 */
export function TouchShield({ contentId }: { contentId?: string }) {
  const view = useRef<View>(null);
  const [shield] = useState(createShield);
  useLayoutEffect(() => {
    const { style } = elementOf(view);
    style.pointerEvents = 'auto';
    return shield.raise(() => {
      style.pointerEvents = 'none';
    });
  }, [shield, contentId]);
  return <View {...shield.props} ref={view} style={StyleSheet.absoluteFill} />;
}
