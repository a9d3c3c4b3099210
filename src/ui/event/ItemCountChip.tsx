import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useAuth } from '@/session';
import { chipStyles } from '../widgets/chipStyles';
import { Picture, PressableOpacity, Text } from '../widgets';
import { lowerCount, mergeChangedCounts, type ItemCounts } from './countItems';

export interface ItemCountChipHandle {
  /** Shows a spending at once; the next count from the server replaces it. */
  decreaseItemCount: (itemId: number, amount: number) => void;
}

interface ItemCountChipProps {
  items: readonly { id: number; imagePath: string }[];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ItemCountChipHandle>;
}

/** Shows how many the player owns of each of the `items`. */
export function ItemCountChip({ items, onPress, style, ref }: ItemCountChipProps) {
  const inventory = useAuth((state) => state.userInventoryMap);
  const fresh = new Map(items.map(({ id }) => [id, inventory.get(id)?.count ?? 0]));
  // After a spending, the chip shows less than the inventory has, until the server has sent the new count.
  const [known, setKnown] = useState<ItemCounts>({ shown: fresh, inInventory: fresh });
  const counts = mergeChangedCounts(known, fresh);
  if (counts !== known) setKnown(counts);

  useImperativeHandle(
    ref,
    () => ({
      decreaseItemCount: (itemId, amount) => setKnown((latest) => lowerCount(latest, itemId, amount)),
    }),
    [],
  );

  return (
    <PressableOpacity
      activeOpacity={onPress && 0.5}
      onPress={onPress}
      // Without a name, it would be an empty stop for a phone's screen reader.
      aria-hidden={!items.some(({ id }) => inventory.has(id))}
      style={[chipStyles.pill, styles.chip, style]}
    >
      {items.map(({ id, imagePath }, i) => [
        <Picture
          key={`picture ${id}`}
          source={imagePath}
          size={25}
          label={inventory.get(id)?.item.name}
          style={[chipStyles.picture, i > 0 && styles.next]}
        />,
        // If the player owns none, the picture has no name, and a screen reader would read a bare 0.
        <Text key={id} aria-hidden={!inventory.has(id)} style={[chipStyles.text, styles.count]}>
          {counts.shown.get(id)}
        </Text>,
      ])}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start' },
  next: { marginLeft: 15 },
  count: { marginLeft: 6 },
});
