import { ScrollView, StyleSheet, View } from 'react-native';
import type { UserInventoryInfo } from '@/api/inventories';
import { useAuth } from '@/session';
import { PressableOpacity } from '@/ui';
import type { FidgetToShow } from '../card/FidgetToShow';
import { toArrangement, fidgetsOnShelf } from './arrangement';
import { caseHeight, COLUMNS, PLACE_WIDTH, TOP_HEIGHT } from './caseSize';
import { ShelfCase } from './ShelfCase';
import { ShelfToy } from './ShelfToy';

interface ShelfViewProps {
  shelf: UserInventoryInfo;
  onPressFidget: (fidget: FidgetToShow) => void;
}

/** A display shelf as its owner arranged it, without the fidgets that were given away since. */
export function ShelfView({ shelf, onPressFidget }: ShelfViewProps) {
  const inventoryMap = useAuth((state) => state.userInventoryMap);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={[styles.places, { minHeight: caseHeight(shelf.size) + 50 }]}>
        <ShelfCase inventory={shelf.inventory} size={shelf.size} />
        {fidgetsOnShelf(toArrangement(shelf, inventoryMap)).map(({ owned: { item, itemId, count } }) => (
          <PressableOpacity
            key={itemId}
            aria-label={item.name}
            activeOpacity={0.8}
            onPress={() => onPressFidget({ ...item, count })}
          >
            <ShelfToy item={item} />
          </PressableOpacity>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingTop: 10 },
  places: {
    flexGrow: 1,
    width: COLUMNS * PLACE_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    paddingTop: TOP_HEIGHT,
  },
});
