import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/i18n';
import { glossy, letterRim, PressableOpacity, Text, ThemeColors } from '@/ui';

interface ShopItemTabProps {
  title: TextKey;
  isSelected: boolean;
  isNew: boolean;
  onPress: () => void;
}

/** The name of one of the shop's pages. */
export function ShopItemTab({ title, isSelected, isNew, onPress }: ShopItemTabProps) {
  const name = i18n.t(title);
  return (
    <PressableOpacity
      role="tab"
      aria-selected={isSelected}
      aria-label={isNew ? `${name}, ${i18n.t('New')}` : name}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.chosen]}
    >
      <Text style={[styles.name, isSelected && styles.chosenName]}>{name}</Text>
      {isNew && <View style={styles.dot} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: {
    flexGrow: 1,
    height: 38,
    paddingHorizontal: 11,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.white,
  },
  chosen: { backgroundColor: ThemeColors.primary, ...glossy },
  name: { fontSize: 14, fontWeight: 'bold', color: ThemeColors.lightblueGray },
  chosenName: { color: ThemeColors.white, ...letterRim },
  dot: {
    position: 'absolute',
    top: 0,
    right: 2,
    width: 11,
    height: 11,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: ThemeColors.white,
    backgroundColor: ThemeColors.alertRed,
  },
});
