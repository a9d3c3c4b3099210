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
      <View style={[styles.head, { top: top + 10 }]}>
        <DoubleChipView
          content={String(cubes)}
          imageFile={ImageAssets.cube}
          imageFile2={ImageAssets.coin}
          onPressChip={onClose}
        />
      </View>
      <View style={styles.sheet}>
        <Text style={styles.text}>{i18n.t('NotBuiltYet')}</Text>
      </View>
    </OverlayV2>
  );
}

const styles = StyleSheet.create({
  head: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  sheet: {
    width: SCREEN_WIDTH * 0.8,
    paddingVertical: 50,
    borderRadius: 20,
    alignItems: 'center',
    backgroundColor: ThemeColors.white,
  },
  text: { fontSize: 16 },
});
