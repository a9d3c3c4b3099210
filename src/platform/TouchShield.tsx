import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createShield } from './createShield';

/**
 * Lies over a screen or dialog that has just appeared and catches presses that were meant for the previous one: the second
 * tap of a double tap, or an impatient one while the new screen was still being drawn. It is raised again whenever `screen`
 * changes.
 */
export function TouchShield({ screen }: { screen?: string }) {
  const [shown, setShown] = useState(screen);
  const [isSettled, setIsSettled] = useState(false);
  const [shield] = useState(createShield);
  if (shown !== screen) {
    setShown(screen);
    setIsSettled(false);
  }
  useEffect(() => shield.raise(() => setIsSettled(true)), [shield, screen]);
  return !isSettled && <View {...shield.props} style={StyleSheet.absoluteFill} />;
}
