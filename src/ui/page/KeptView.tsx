import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { invisible } from '../theme/invisible';

/** One of several views in the same place. Out of sight, it keeps its scroll places and what was typed. */
export function KeptView({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  return (
    <View
      style={[StyleSheet.absoluteFill, !isShown && invisible]}
      pointerEvents={isShown ? 'auto' : 'none'}
      aria-hidden={!isShown}
    >
      {children}
    </View>
  );
}
