import { Platform, StyleSheet, type ViewStyle } from 'react-native';

/** Makes browsers animate how a pressed control shrinks and springs back. */
const eased =
  Platform.OS === 'web'
    ? {
        transitionProperty: 'transform, opacity',
        transitionDuration: '180ms',
        transitionTimingFunction: 'cubic-bezier(0.3, 1.9, 0.5, 1)',
      }
    : {};

const styles = StyleSheet.create({ resting: { opacity: 1, ...eased } });

/** The look of a control under a finger: it gives way like a toy and springs back. */
export const pressedLook = (pressed: boolean, activeOpacity = 1): ViewStyle =>
  pressed ? { ...eased, opacity: activeOpacity, transform: [{ scale: 0.95 }] } : styles.resting;
