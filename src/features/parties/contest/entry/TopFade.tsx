import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ObservableValue } from '@/platform/createValue';
import { useValue } from '@/platform/useValue';
import { gradient, MotionView } from '@/ui';

interface TopFadeProps {
  isScrolled: ObservableValue<boolean>;
  color: string;
}

/** Lets the entry fade out where it is scrolled up behind the back button. */
export function TopFade({ isScrolled, color }: TopFadeProps) {
  const { top } = useSafeAreaInsets();
  return (
    useValue(isScrolled) && (
      <MotionView
        frames={comeIn}
        duration={150}
        pointerEvents="none"
        style={[styles.mist, { height: top + 80 }, gradient(`linear-gradient(${color} 70%, ${color}00)`)]}
      />
    )
  );
}

const comeIn = [{ opacity: 0 }, {}];

const styles = StyleSheet.create({ mist: { position: 'absolute', left: 0, right: 0, top: 0 } });
