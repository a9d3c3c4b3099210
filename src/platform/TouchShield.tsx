import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createShield } from './createShield';

/**
 * Lies over a screen or dialog that has just appeared and catches presses that were meant for the previous one: the second
 * tap of a double tap, or an impatient one while the new screen was still being drawn. It is raised again whenever `contentId`
 * changes.
 */
export function TouchShield({ contentId }: { contentId?: string }) {
  const [shown, setShown] = useState(contentId);
  const [isSettled, setIsSettled] = useState(false);
  const [shield] = useState(createShield);
  if (shown !== contentId) {
    setShown(contentId);
    setIsSettled(false);
  }
  useEffect(() => shield.raise(() => setIsSettled(true)), [shield, contentId]);
  return !isSettled && <View {...shield.props} style={StyleSheet.absoluteFill} />;
}
