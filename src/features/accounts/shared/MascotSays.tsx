import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageAssets, Picture, shadowBehindAll, softShadow, Text, ThemeColors } from '@/ui';

/** The mascot with a speech bubble that says what a form is for. */
export function MascotSays({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Picture source={ImageAssets.loadingRiriro} style={styles.mascot} />
      <View style={styles.bubble}>
        <View style={styles.tip} />
        <Text role="heading" style={styles.text}>
          {children}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 14 },
  mascot: { width: 68, height: 68 },
  bubble: {
    flex: 1,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 20,
    backgroundColor: ThemeColors.white,
    ...softShadow,
    ...shadowBehindAll,
  },
  tip: {
    position: 'absolute',
    left: -5,
    top: '50%',
    width: 12,
    height: 12,
    marginTop: -6,
    borderRadius: 3,
    backgroundColor: ThemeColors.white,
    transform: [{ rotate: '45deg' }],
  },
  text: { fontSize: 16, lineHeight: 22, color: ThemeColors.body },
});
