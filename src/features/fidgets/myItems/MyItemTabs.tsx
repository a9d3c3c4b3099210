import { ScrollView, StyleSheet, View } from 'react-native';
import type { UserInventoryInfo } from '@/api/inventories';
import { i18n } from '@/i18n';
import { Picture, PressableOpacity, Text, ThemeColors } from '@/ui';

interface MyItemTabsProps {
  shelves: readonly UserInventoryInfo[];
  selected: UserInventoryInfo | undefined;
  onSelect: (shelf: UserInventoryInfo | undefined) => void;
  isTransparent: boolean;
}

/** Tabs that choose between all of the player's fidgets and those of one display shelf. */
export function MyItemTabs({ shelves, selected, onSelect, isTransparent }: MyItemTabsProps) {
  const tabs = [undefined, ...shelves].map((shelf) => {
    const isSelected = shelf?.id === selected?.id;
    return (
      <PressableOpacity
        key={shelf?.id ?? 'all'}
        role="tab"
        aria-label={shelf?.name ?? i18n.t('AllFidgets')}
        aria-selected={isSelected}
        activeOpacity={0.6}
        onPress={() => onSelect(shelf)}
        style={[styles.tab, isTransparent && styles.glass, isSelected && styles.selected]}
      >
        {shelf ? (
          <Picture
            source={shelf.inventory.thumbnailPath}
            size={28}
            style={[styles.picture, !isSelected && styles.resting]}
          />
        ) : (
          <Text style={[styles.all, isSelected && styles.chosen]}>{i18n.t('AllFidgets')}</Text>
        )}
      </PressableOpacity>
    );
  });
  // A single tab needs no scroll view, which takes as long to render as all that is in it.
  if (tabs.length === 1)
    return (
      <View role="tablist" style={[styles.row, styles.across]}>
        {tabs}
      </View>
    );
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {tabs}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingHorizontal: 12, gap: 4 },
  across: { flexDirection: 'row' },
  tab: {
    minWidth: 54,
    height: 40,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: ThemeColors.background,
  },
  glass: { backgroundColor: 'rgba(255, 255, 255, 0.45)' },
  selected: { backgroundColor: ThemeColors.white },
  picture: { width: 28, height: 28 },
  resting: { transform: [{ scale: 0.84 }] },
  all: { fontSize: 15, fontWeight: 'bold', color: ThemeColors.emoticonButtonGray },
  chosen: { color: ThemeColors.primary },
});
