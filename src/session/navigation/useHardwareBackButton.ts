import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { backButton } from '@/platform/backButton';
import { useGoBack } from './goBack';

/**
 * Lets the hardware back button leave the screen, as the arrow in its header does, while nothing is open above it. With
 * `onBack` the button calls that instead.
 */
export function useHardwareBackButton(onBack?: () => void) {
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const handleBack = useEffectEvent(() => {
    if (onBack) onBack();
    else goBack();
    return true;
  });
  // A layout effect: a quick player may press before other effects run.
  useLayoutEffect(() => (isFocused ? backButton.addListener(() => handleBack()) : undefined), [isFocused]);
}
