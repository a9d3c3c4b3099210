import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createShield } from './createShield';

/**
 * Lies over a screen or dialog that has just come and catches the presses that were meant for what was there before: the
 * second of a double tap, or an impatient one while the new one was still being drawn. Another `screen` raises it anew.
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
