import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/i18n';
import { IconButton, SCREEN_HEIGHT, ThemeColors } from '@/ui';
import { BottomSheet } from '@/ui/sheet';

interface FullSheetProps {
  label: string;
  onBackClicked: () => void;
  children: ReactNode;
}

/** A page of its own over the shop, with a back button that is always in sight. */
export function FullSheet({ label, onBackClicked, children }: FullSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <BottomSheet
      modalVisible
      setModalVisible={onBackClicked}
      label={label}
      bottomSheetContainerStyle={[styles.sheet, { height: SCREEN_HEIGHT - top - bottom }]}
    >
      <View style={styles.fill}>{children}</View>
      <IconButton
        icon="arrow-back"
        label={i18n.t('LabelBack')}
        onPress={onBackClicked}
        containerStyle={styles.back}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden', backgroundColor: ThemeColors.background },
  fill: { flex: 1 },
  back: { position: 'absolute', top: 16, left: 14 },
});
