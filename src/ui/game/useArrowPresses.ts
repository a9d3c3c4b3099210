import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { arrowKeys } from '@/platform/arrowKeys';

/** Calls `onPress` for each press of a keyboard's left or right arrow while the screen is in front. */
export function useArrowPresses(onPress: (direction: 'left' | 'right') => void) {
  const isInFront = useIsFocused();
  const handlePress = useEffectEvent(onPress);
  useEffect(() => {
    if (isInFront) return arrowKeys.addPressListener((direction) => handlePress(direction));
  }, [isInFront]);
}
