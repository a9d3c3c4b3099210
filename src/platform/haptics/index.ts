import * as ExpoHaptics from 'expo-haptics';
import { Platform } from 'react-native';
import type { HapticPattern, Haptics } from './contract';

export type { HapticPattern, Haptics } from './contract';

const play: Record<HapticPattern, () => Promise<void>> = {
  impactLight: () => ExpoHaptics.impactAsync(ExpoHaptics.ImpactFeedbackStyle.Light),
  impactMedium: () => ExpoHaptics.impactAsync(ExpoHaptics.ImpactFeedbackStyle.Medium),
  impactHeavy: () => ExpoHaptics.impactAsync(ExpoHaptics.ImpactFeedbackStyle.Heavy),
  effectTick: () =>
    Platform.OS === 'android'
      ? // On Android, `selectionAsync` lasts 50 ms: the quick ticks of a wheel of fortune would be one long buzz.
        ExpoHaptics.performAndroidHapticsAsync(ExpoHaptics.AndroidHaptics.Context_Click)
      : ExpoHaptics.selectionAsync(),
};

export const haptics: Haptics = {
  // A phone without a motor refuses; the game goes on.
  trigger: (pattern) => void play[pattern]().catch(() => undefined),
};
