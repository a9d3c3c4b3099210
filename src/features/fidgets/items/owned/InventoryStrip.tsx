import { StyleSheet, View } from 'react-native';
import type { UserInventoryInfo } from '@/api/inventories';
import { i18n } from '@/i18n';
import { Icon, Picture, PressableOpacity, Text, ThemeColors } from '@/ui';
import { ReorderList } from '@/ui/drag';

interface InventoryStripProps {
  inventories: readonly UserInventoryInfo[];
  selectedId: number | undefined;
  onPressAll: () => void;
  onPressInventory: (inventory: UserInventoryInfo) => void;
  onReorder: (inventories: UserInventoryInfo[]) => void;
  onPressAdd: () => void;
}

const TAB_WIDTH = 54;

/** The tabs: one for all fidgets, one for each display shelf, and a button to buy another shelf. */
export function InventoryStrip({
  inventories,
  selectedId,
  onPressAll,
  onPressInventory,
  onReorder,
  onPressAdd,
}: InventoryStripProps) {
  const isAll = selectedId === undefined;
  return (
    <ReorderList
      entries={inventories}
      keyOf={({ id }) => id}
      nameOf={({ name }) => name}
      width={TAB_WIDTH}
      selectedKey={selectedId}
      onPress={onPressInventory}
      onReorder={onReorder}
      renderEntry={({ inventory }, isSelected) => (
        <View style={[styles.tab, isSelected && styles.raised]}>
          <Picture
            source={inventory.thumbnailPath}
            size={34}
            style={[styles.picture, !isSelected && styles.resting]}
          />
        </View>
      )}
      contentStyle={styles.row}
      before={
        <PressableOpacity
          role="tab"
          aria-selected={isAll}
          activeOpacity={0.6}
          onPress={onPressAll}
          style={[styles.tab, isAll && styles.raised]}
        >
          <Text style={[styles.all, isAll && styles.allChosen]}>{i18n.t('AllFidgets')}</Text>
        </PressableOpacity>
      }
      after={
        <PressableOpacity
          activeOpacity={0.6}
          aria-label={i18n.t('LabelMoreShelves')}
          onPress={onPressAdd}
          style={styles.tab}
        >
          <Icon name="add" size={24} color={ThemeColors.emoticonButtonGray} />
        </PressableOpacity>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 14, paddingTop: 4 },
  tab: {
    width: TAB_WIDTH,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  raised: { height: 46, backgroundColor: ThemeColors.white },
  picture: { width: 34, height: 34 },
  resting: { transform: [{ scale: 0.88 }] },
  all: { fontSize: 16, fontWeight: 'bold', color: ThemeColors.emoticonButtonGray },
  allChosen: { color: ThemeColors.primary },
});
