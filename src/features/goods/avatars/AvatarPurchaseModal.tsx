import { StyleSheet } from 'react-native';
import type { ShopAvatar } from '@/api/shop/records';
import { i18n } from '@/i18n';
import { Picture, Text } from '@/ui';
import { GoodsCard } from '../deal/GoodsCard';
import { useDeal, type DealCallbacks } from '../deal/useDeal';

export interface AvatarPurchaseModalProps extends DealCallbacks {
  avatar: ShopAvatar;
  isPurchasedBefore?: boolean;
  hideGiftButton?: boolean;
  onPressClose: () => void;
}

/** One profile picture, to buy or to give. */
export function AvatarPurchaseModal({
  avatar,
  isPurchasedBefore = false,
  hideGiftButton,
  onPressClose,
  ...callbacks
}: AvatarPurchaseModalProps) {
  const state = useDeal('avatar', avatar, isPurchasedBefore, callbacks);
  return (
    <GoodsCard
      title={i18n.t('PurchaseProfilePicture')}
      description={avatar.description}
      state={state}
      hideGiftButton={hideGiftButton}
      onPressClose={onPressClose}
    >
      <Picture source={avatar.imagePath} size={FACE} style={styles.face} />
      <Text style={styles.name}>{avatar.name}</Text>
    </GoodsCard>
  );
}

const FACE = 130;

const styles = StyleSheet.create({
  face: { width: FACE, height: FACE, borderRadius: FACE / 2 },
  name: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
});
