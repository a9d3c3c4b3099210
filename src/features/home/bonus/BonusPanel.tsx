import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { Icon, PressableOpacity, SCREEN_WIDTH, softShadow, Text, ThemeColors } from '@/ui';

interface BonusPanelProps {
  title: string;
  onDismiss: () => void;
  children: ReactNode;
}

/** The white sheet of the daily rewards. */
export const BonusPanel = ({ title, onDismiss, children }: BonusPanelProps) => (
  <View style={styles.panel}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <PressableOpacity
        activeOpacity={0.5}
        hitSlop={10}
        onPress={onDismiss}
        aria-label={i18n.t('LabelClose')}
      >
        <Icon name="close" size={25} color={ThemeColors.iconGray} />
      </PressableOpacity>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    width: SCREEN_WIDTH * 0.82,
    padding: 20,
    borderRadius: 24,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 16,
  },
  title: { fontSize: 20, fontWeight: 'bold' },
});
