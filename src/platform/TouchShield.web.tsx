import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createShield } from './createShield';
import { elementOf } from './elementOf';

/**
 * The same for browsers. It always lies there and only turns touches away or lets them pass: to add and remove it would
 * cost as much as a tenth of a screen.
 */
export function TouchShield({ screen }: { screen?: string }) {
  const view = useRef<View>(null);
  const [shield] = useState(createShield);
  useLayoutEffect(() => {
    const { style } = elementOf(view);
    style.pointerEvents = 'auto';
    return shield.raise(() => {
      style.pointerEvents = 'none';
    });
  }, [shield, screen]);
  return <View {...shield.props} ref={view} style={StyleSheet.absoluteFill} />;
}
