import { StyleSheet, View } from 'react-native';
import type { UserInventoryInfo } from '@/api/inventories';
import { i18n } from '@/i18n';
import { PressableOpacity, Text, ThemeColors } from '@/ui';

interface InventoryItemListHeaderProps {
  userInventoryInfo: UserInventoryInfo;
  onEdit: () => void;
}

/** The name of the shelf that is shown, and the button that opens its editor. */
export function InventoryItemListHeader({
  userInventoryInfo: { name },
  onEdit,
}: InventoryItemListHeaderProps) {
  return (
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <PressableOpacity activeOpacity={0.6} onPress={onEdit} style={styles.edit}>
        <Text style={styles.editText}>{i18n.t('Edit')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44, gap: 12 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold' },
  edit: {
    paddingVertical: 9,
    paddingHorizontal: 18,
    borderRadius: 20,
    backgroundColor: ThemeColors.lightPinkBackground,
  },
  editText: { fontSize: 14, fontWeight: 'bold', color: ThemeColors.primary },
});
