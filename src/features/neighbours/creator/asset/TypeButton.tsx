import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { Icon, PressableOpacity, softShadow, Text, ThemeColors } from '@/ui';
import type { AssetType } from './assetTypes';

interface TypeButtonProps {
  type: AssetType;
  currentSelectedTypeId: number;
  setTypeId: (id: number) => void;
}

/** The tab for one kind of the pictures from which players build maps: steps, objects, backgrounds or floors. */
export function TypeButton({ type, currentSelectedTypeId, setTypeId }: TypeButtonProps) {
  const isSelected = type.id === currentSelectedTypeId;
  const color = isSelected ? ThemeColors.white : ThemeColors.titleActive;
  return (
    <PressableOpacity
      activeOpacity={0.8}
      role="tab"
      aria-selected={isSelected}
      onPress={() => !isSelected && setTypeId(type.id)}
      style={[styles.tab, isSelected && styles.selected]}
    >
      <Icon name={type.icon} size={23} color={color} />
      <Text numberOfLines={1} style={[styles.name, { color }]}>
        {i18n.t(type.name)}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 10,
    borderRadius: 18,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  selected: { backgroundColor: ThemeColors.primary },
  name: { fontSize: 12, fontWeight: 'bold' },
});
