import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppearingProps } from './appearingProps';

/** A view that fades or pops in, by the browser's own means: nothing runs in script. */
export function Appearing({ how, style, ...rest }: AppearingProps) {
  return <View {...rest} style={[styles[how], style]} />;
}

const keyframes = (from: object, duration: string) =>
  ({
    animationKeyframes: [{ from }],
    animationDuration: duration,
    animationTimingFunction: 'cubic-bezier(0.3, 1.6, 0.5, 1)',
  }) as ViewStyle;

const styles = StyleSheet.create({
  fade: keyframes({ opacity: 0 }, '150ms'),
  pop: keyframes({ opacity: 0, transform: 'scale(0.86)' }, '240ms'),
});
