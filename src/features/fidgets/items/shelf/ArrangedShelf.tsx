import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UserInventoryInfo } from '@/api/inventories';
import type { UserItemCount } from '@/api/items/records';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';
import { ReorderList } from '@/ui/drag';
import { AddInventoryItemButton } from './AddInventoryItemButton';
import { fidgetsOnShelf, type Arrangement, type ShelfPlace } from './arrangement';
import { ROW_HEIGHT, caseHeight, COLUMNS, PLACE_WIDTH, TOP_HEIGHT } from './caseSize';
import { InventoryItemBottomSheet } from './InventoryItemBottomSheet';
import { MovableToy } from './MovableToy';
import { ShelfCase } from './ShelfCase';
import { useShelfToyMotion } from './useShelfToyMotion';

interface ArrangedShelfProps {
  shelf: UserInventoryInfo;
  arrangement: Arrangement;
  onPutOn: (fidgets: readonly UserItemCount[]) => void;
  onTakeOff: (itemId: number) => void;
  onRearrange: (standing: readonly ShelfPlace[]) => void;
}

/** The shelf with its toys, each of which can be carried to another place or taken off. */
export function ArrangedShelf({ shelf, arrangement, onPutOn, onTakeOff, onRearrange }: ArrangedShelfProps) {
  const toys = useShelfToyMotion();
  const [isPicking, setIsPicking] = useState(false);
  const [arriving, setArriving] = useState<readonly number[]>([]);
  const letFall = useEffectEvent(toys.letFall);
  useEffect(() => letFall(arriving), [arriving]);

  const standing = fidgetsOnShelf(arrangement);
  const handlePicked = (fidgets: readonly UserItemCount[]) => {
    const itemIds = fidgets.map(({ itemId }) => itemId);
    toys.hideAbovePlace(itemIds);
    setArriving(itemIds);
    onPutOn(fidgets);
  };
  return (
    <>
      <ReorderList
        entries={standing}
        keyOf={({ owned }) => owned.itemId}
        nameOf={({ owned }) => owned.item.name}
        width={PLACE_WIDTH}
        height={ROW_HEIGHT}
        columns={COLUMNS}
        onReorder={onRearrange}
        onSetDown={({ owned }) => toys.setDown(owned.itemId)}
        onTakeOff={({ owned }) => onTakeOff(owned.itemId)}
        renderEntry={({ owned: { item, itemId } }) => (
          <MovableToy item={item} sprite={toys.spriteOf(itemId)} onTakeOff={onTakeOff} />
        )}
        before={<ShelfCase inventory={shelf.inventory} size={shelf.size} />}
        after={
          <>
            {standing.length < shelf.size && (
              <AddInventoryItemButton
                count={standing.length}
                size={shelf.size}
                onPress={() => setIsPicking(true)}
              />
            )}
            {standing.length > 1 && (
              <Text style={[styles.hint, { top: caseHeight(shelf.size) }]}>{i18n.t('HoldToArrange')}</Text>
            )}
          </>
        }
        style={styles.fill}
        contentStyle={[styles.content, { minHeight: caseHeight(shelf.size) + HINT_HEIGHT }]}
      />
      <InventoryItemBottomSheet
        shelf={shelf}
        standing={standing}
        modalVisible={isPicking}
        setModalVisible={setIsPicking}
        onPressDone={handlePicked}
      />
    </>
  );
}

const HINT_HEIGHT = 44;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignSelf: 'center', alignContent: 'flex-start', paddingTop: TOP_HEIGHT },
  hint: {
    position: 'absolute',
    left: 0,
    right: 0,
    fontSize: 13,
    textAlign: 'center',
    color: ThemeColors.lightblueGray,
  },
});
