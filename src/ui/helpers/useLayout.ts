import { useCallback, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

const unmeasured: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/** The measured place of a view, and the handler to give it as `onLayout`. */
export function useLayout() {
  const [layout, setLayout] = useState(unmeasured);
  const handleLayout = useCallback((event: LayoutChangeEvent) => {
    const { x, y, width, height } = event.nativeEvent.layout;
    setLayout({ x, y, width, height });
  }, []);
  return [layout, handleLayout] as const;
}
