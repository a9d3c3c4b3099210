import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../widgets';
import { formatCountdown } from './formatCountdown';
import { useCountdown, type Moment } from './useCountdown';

interface CountdownProps {
  /** Nothing shows without it. */
  until: Moment | null | undefined;
  onEnd?: () => void;
  format?: (seconds: number) => string;
  style?: StyleProp<TextStyle>;
  /** Draws the time another way, in outlined letters for example. */
  children?: (text: string, seconds: number) => ReactNode;
}

/** The time left on the back end's clock, HH:MM:SS. Only this text is drawn again every second. */
export function Countdown({ until, onEnd, format = formatCountdown, style, children }: CountdownProps) {
  const seconds = useCountdown(until, onEnd);
  if (seconds === undefined) return null;
  const text = format(seconds);
  if (children) return children(text, seconds);
  return (
    <Text role="timer" style={[styles.time, style]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ time: { fontVariant: ['tabular-nums'] } });
