import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { softShadow, Text, ThemeColors } from '@/ui';

/** The card in a form where the player adds pictures. */
export const PicturePanel = ({
  title,
  right,
  children,
}: {
  title: string;
  right?: ReactNode;
  children: ReactNode;
}) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {right}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 26, backgroundColor: ThemeColors.white, ...softShadow },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { fontSize: 18, fontWeight: 'bold', color: ThemeColors.titleActive },
});
