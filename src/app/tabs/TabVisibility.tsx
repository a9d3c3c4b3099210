import { useNavigationState, useRoute } from '@react-navigation/native';
import { use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { elementOf } from '@/platform/elementOf';
import { TouchShield } from '@/platform/TouchShield';
import { ShownTabContext } from './ShownTabContext';

/**
 * In browsers, a tab that the player has left is neither styled nor drawn, and the Tab key skips it; on phones the navigator
 * takes care of that. A tab that is built before it is first shown is laid out and drawn, but takes no keys.
 */
export function TabVisibility({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const current = useNavigationState((state) => state.routes[state.index]?.key);
  // Only browsers set `ShownTabContext`: there `current` changes too late, and a tab that a link opens would stay white.
  const isShown = (use(ShownTabContext) ?? current) === key;
  const [wasShown, setWasShown] = useState(false);
  if (isShown && !wasShown) setWasShown(true);
  const scene = useRef<View>(null);
  useLayoutEffect(() => {
    if (Platform.OS === 'web') elementOf(scene).inert = !wasShown;
  }, [wasShown]);
  return (
    <View ref={scene} style={[fill, wasShown && !isShown && skipped]}>
      {children}
      {/* Catches the second tap of a double tap, which was meant for the previous tab. */}
      {isShown && <TouchShield contentId={key} />}
    </View>
  );
}

const fill = { flex: 1 };
const skipped: ViewStyle = { contentVisibility: 'hidden' };
