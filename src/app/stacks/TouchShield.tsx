import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createShield } from './createShield';

/**
 * Lies over a screen that has just come and catches the presses that were meant for the one before: the second of a
 * double tap, or an impatient one while the screen was still being drawn.
 */
export function TouchShield({ screen }: { screen: string }) {
  const [settled, setSettled] = useState<string>();
  const [shield] = useState(createShield);
  useEffect(() => {
    const stop = shield.raise(() => setSettled(screen));
    return () => {
      stop();
      setSettled(undefined);
    };
  }, [shield, screen]);
  return settled === screen ? null : <View {...shield.props} style={StyleSheet.absoluteFill} />;
}
