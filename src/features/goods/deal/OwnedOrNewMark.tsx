import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n';
import { Icon, Text, ThemeColors } from '@/ui';

interface GoodMarkProps {
  isNew: boolean;
  isOwned?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A tick for what the player has, else "New" for a new product; nothing otherwise. */
export function OwnedOrNewMark({ isNew, isOwned = false, containerStyle }: GoodMarkProps) {
  if (isOwned)
    return (
      <View role="img" aria-label={i18n.t('AlreadyOwned')} style={[styles.owned, containerStyle]}>
        <Icon name="checkmark" size={14} color={ThemeColors.white} />
      </View>
    );
  return (
    // Some back ends send 0 for false: phones would draw that as a text, which is an error outside of `Text`.
    !!isNew && (
      <View style={[styles.new, containerStyle]}>
        <Text style={styles.text}>{i18n.t('New')}</Text>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  new: {
    alignSelf: 'flex-start',
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 9,
    backgroundColor: ThemeColors.primary,
  },
  text: { fontSize: 10, fontWeight: 'bold', color: ThemeColors.white },
  owned: {
    alignSelf: 'flex-start',
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.success,
  },
});
