import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { glossy, ImageAssets, letterRim, Picture, PressableOpacity, Text, ThemeColors } from '@/ui';

interface CubeButtonProps {
  text: string;
  price: number;
  tone: 'candy' | 'sky';
  /** Grey, without a price: there is nothing left to buy. */
  isOwned?: boolean;
  /** The price stands below the words. */
  isNarrow?: boolean;
  onPress: () => void;
}

/** A button that costs cubes. */
export function CubeButton({ text, price, tone, isOwned = false, isNarrow, onPress }: CubeButtonProps) {
  return (
    <PressableOpacity
      activeOpacity={0.85}
      disabled={isOwned}
      aria-label={isOwned ? i18n.t('AlreadyOwned') : `${text}, ${i18n.t('CubeAmount', { cube: price })}`}
      onPress={onPress}
      style={[styles.button, isNarrow && styles.narrow, isOwned ? styles.owned : tones[tone]]}
    >
      <Text numberOfLines={1} style={[styles.text, isNarrow && styles.small, isOwned && styles.ownedText]}>
        {isOwned ? i18n.t('AlreadyOwned') : text}
      </Text>
      {!isOwned && (
        <View style={styles.price}>
          <Picture source={ImageAssets.cube} style={styles.cube} />
          <Text style={styles.text}>{price}</Text>
        </View>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: 50,
    paddingHorizontal: 18,
    borderRadius: 28,
    flexDirection: 'row',
    gap: 10,
    alignItems: 'center',
    justifyContent: 'center',
    outlineColor: ThemeColors.primaryDark,
  },
  narrow: { flex: 1, minHeight: 60, paddingHorizontal: 8, gap: 1, flexDirection: 'column' },
  owned: { backgroundColor: ThemeColors.inputBackground },
  text: { fontSize: 16, fontWeight: 'bold', color: ThemeColors.white, ...letterRim },
  small: { fontSize: 14 },
  ownedText: { color: ThemeColors.lightblueGray, WebkitTextStroke: 0 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  cube: { width: 24, height: 24 },
});

const tones = StyleSheet.create({
  candy: { backgroundColor: ThemeColors.primary, ...glossy },
  sky: { backgroundColor: ThemeColors.plusBlue, ...glossy },
});
