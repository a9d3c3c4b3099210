import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Nobody sees a new screen and presses something on it sooner. */
const SETTLING_MS = 350;

/**
 * Lies over a screen that has just come and catches the presses that were meant for the one before: the second of a
 * double tap, or an impatient one while the screen was still being drawn.
 */
export function TouchShield({ screen }: { screen: string }) {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(screen), SETTLING_MS);
    return () => {
      clearTimeout(timer);
      setSettled(undefined);
    };
  }, [screen]);
  return settled === screen ? null : <View style={StyleSheet.absoluteFill} />;
}
