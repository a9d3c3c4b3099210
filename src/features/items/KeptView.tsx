import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** One of several views in the same place. Hidden, it keeps its scroll places and what was typed. */
export function KeptView({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  return (
    <View
      style={[StyleSheet.absoluteFill, !isShown && hidden]}
      pointerEvents={isShown ? 'auto' : 'none'}
      aria-hidden={!isShown}
    >
      {children}
    </View>
  );
}

/** Still laid out: a list without a size would forget where it was. Browsers need the second to skip its buttons. */
const hidden = { opacity: 0, visibility: 'hidden' } as ViewStyle;
