import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { DoubleChipView, ImageAssets, OverlayV2, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

interface ShopOverlayProps {
  isVisible: boolean;
  onClose: () => void;
}

/** The player's cubes and POP, with room below for the shop's display shelves. */
export function ShopOverlay({ isVisible, onClose }: ShopOverlayProps) {
  const { top } = useSafeAreaInsets();
  const cubes = useAuth((state) => state.userCubeAmount);
  return (
    <OverlayV2 isVisible={isVisible} onBackdropPress={onClose}>
      <View style={[styles.head, { top: top + 12 }]}>
        <DoubleChipView
          content={String(cubes)}
          imageFile={ImageAssets.cube}
          imageFile2={ImageAssets.coin}
          onPressChip={onClose}
          containerStyle={styles.balances}
        />
      </View>
      <View style={styles.sheet}>
        <Text role="heading" style={styles.title}>
          {i18n.t('Shop')}
        </Text>
        <Text style={styles.text}>{i18n.t('NotBuiltYet')}</Text>
      </View>
    </OverlayV2>
  );
}

const styles = StyleSheet.create({
  // Where the home tab has them too: the purse stays in its place while the shop is open.
  head: { position: 'absolute', left: 20 },
  balances: { paddingVertical: 7 },
  sheet: {
    width: SCREEN_WIDTH * 0.8,
    gap: 8,
    paddingVertical: 40,
    borderRadius: 20,
    alignItems: 'center',
    backgroundColor: ThemeColors.white,
  },
  title: { fontSize: 20, fontWeight: 'bold' },
  text: { fontSize: 16 },
});
