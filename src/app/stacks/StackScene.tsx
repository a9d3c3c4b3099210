import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

/** The screen that comes covers this one only when its transition has ended. */
const TRANSITION_MS = 300;

/**
 * Browsers neither style nor draw a covered screen, and the Tab key passes it by; phones put it aside themselves. It
 * keeps its size: a long list that is measured as nothing takes all of its rows for visible, and draws thousands.
 */
export function StackScene({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isOnTop = useNavigationState((state) => state.routes[state.index]?.key === key);
  const [isCovered, setIsCovered] = useState(false);
  useEffect(() => {
    if (isOnTop) return;
    const timer = setTimeout(() => setIsCovered(true), TRANSITION_MS);
    return () => {
      clearTimeout(timer);
      setIsCovered(false);
    };
  }, [isOnTop]);
  return <View style={[fill, !isOnTop && isCovered && skipped]}>{children}</View>;
}

const fill = { flex: 1 };
const skipped = { contentVisibility: 'hidden' } as ViewStyle;
