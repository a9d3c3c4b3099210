import { useNavigationState, useRoute } from '@react-navigation/native';
import { use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { elementOf } from '@/platform/elementOf';
import { TouchShield } from '@/platform/TouchShield';
import { ShownTab } from './ShownTab';

/**
 * Browsers neither style nor draw a tab that was left, and the Tab key passes it by. Phones put it aside themselves.
 * A tab made ready before its first showing is laid out and drawn all the same, but takes no keys.
 */
export function TabScene({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const current = useNavigationState((state) => state.routes[state.index]?.key);
  const isShown = (use(ShownTab) ?? current) === key;
  const [wasShown, setWasShown] = useState(false);
  if (isShown && !wasShown) setWasShown(true);
  const scene = useRef<View>(null);
  useLayoutEffect(() => {
    if (Platform.OS === 'web') elementOf(scene).inert = !wasShown;
  }, [wasShown]);
  return (
    <View ref={scene} style={[fill, wasShown && !isShown && skipped]}>
      {children}
      {isShown && <TouchShield screen={key} />}
    </View>
  );
}

const fill = { flex: 1 };
const skipped: ViewStyle = { contentVisibility: 'hidden' };
