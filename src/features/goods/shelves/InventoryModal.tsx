import { StyleSheet, View } from 'react-native';
import type { ShopInventory } from '@/api/shop/records';
import { Picture, ThemeColors } from '@/ui';
import { CreatorRow } from '../creators/CreatorRow';
import { GoodsCard } from '../deal/GoodsCard';
import { useDeal, type DealCallbacks } from '../deal/useDeal';

interface InventoryModalProps extends DealCallbacks {
  item: ShopInventory;
  isPurchasedBefore: boolean;
  onPressClose: () => void;
  /** Without it, the creator's row cannot be pressed. */
  onPressCreator?: (creatorUid: number) => void;
}

/** The card on which a shelf is bought or given, without the dialog around it. */
export function InventoryModal({
  item,
  isPurchasedBefore,
  onPressClose,
  onPressCreator,
  ...callbacks
}: InventoryModalProps) {
  const { user, thumbnailPath } = item;
  const good = { ...item, imagePath: thumbnailPath };
  const state = useDeal('inventory', good, isPurchasedBefore, callbacks);
  return (
    <GoodsCard title={item.name} description={item.description} state={state} onPressClose={onPressClose}>
      <View style={styles.stage}>
        <Picture source={thumbnailPath} size={PICTURE} style={styles.picture} />
      </View>
      <CreatorRow
        nickname={item.nickname}
        creatorProfile={user.creatorProfile}
        onPress={onPressCreator && (() => onPressCreator(user.uid))}
      />
    </GoodsCard>
  );
}

const PICTURE = 170;

const styles = StyleSheet.create({
  // Purple behind the shelf's picture: a white shelf could not be seen on the white card.
  stage: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: ThemeColors.bgPurple,
  },
  picture: { width: PICTURE, height: PICTURE },
});
