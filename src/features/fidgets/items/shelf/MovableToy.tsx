import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ItemInfo } from '@/api/items/records';
import { i18n } from '@/i18n';
import type { Sprite } from '@/platform/sprite';
import { Icon, PressableOpacity, ThemeColors } from '@/ui';
import { ShelfToy } from './ShelfToy';

interface MovableToyProps {
  item: ItemInfo;
  sprite: Sprite;
  onTakeOff: (itemId: number) => void;
}

/** A toy in the shelf editor. It is rendered once: a new order of the shelf only moves it. */
export const MovableToy = memo(function MovableToy({ item, sprite, onTakeOff }: MovableToyProps) {
  return (
    <View>
      <ShelfToy item={item} sprite={sprite} />
      <PressableOpacity
        activeOpacity={0.5}
        hitSlop={10}
        aria-label={i18n.t('LabelTakeOff', { name: item.name })}
        onPress={() => onTakeOff(item.id)}
        style={styles.badge}
      >
        <Icon name="close" size={13} color={ThemeColors.white} />
      </PressableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 5,
    right: 6,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(70, 48, 96, 0.62)',
  },
});
