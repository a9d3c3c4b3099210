import type { UserItemCount } from '@/api/items/records';
import type { Emoticon } from '@/api/shop/records';
import { ItemDetailOverlay, type FidgetToShow } from '@/features/fidgets/items';
import { EmoticonTab } from '@/features/people/stickers';
import { i18n } from '@/i18n';
import { BottomSheet } from '@/ui/sheet';
import { OwnProfile } from '../board';
import { ItemBottomSheet } from '../picker';

/**
 * The overlay that is open over a trade, if any. "own" and "partner" are the profile cards of the two players. "partner" and
 * "invite" are shown by `TradeOverlays`.
 */
export type OpenOverlay =
  'stickers' | 'picker' | 'own' | 'partner' | 'invite' | { item: FidgetToShow } | null;

interface TableOverlaysProps {
  open: OpenOverlay;
  onClose: () => void;
  myItems: readonly UserItemCount[];
  /** Whether the player can offer up to a thousand of a fidget at once, instead of ten. */
  canPutMoreThanTen: boolean;
  onPut: (entry: UserItemCount, amount: number) => void;
  onSticker: (sticker: Emoticon) => void;
}

/**
 * What can be open over every trade, also over one with a character: a fidget's card, the stickers, the picker and the
 * player's own card.
 */
export function TableOverlays({
  open,
  onClose,
  myItems,
  canPutMoreThanTen,
  onPut,
  onSticker,
}: TableOverlaysProps) {
  const handleSticker = (sticker: Emoticon) => () => {
    onClose();
    onSticker(sticker);
  };
  return (
    <>
      <ItemDetailOverlay
        itemToShow={typeof open === 'object' ? open?.item : undefined}
        setItemToShow={onClose}
        showCount={false}
      />
      <BottomSheet
        modalVisible={open === 'stickers'}
        setModalVisible={onClose}
        label={i18n.t('LabelStickers')}
      >
        <EmoticonTab onEmoticonPress={handleSticker} />
      </BottomSheet>
      <ItemBottomSheet
        myItemList={myItems}
        modalVisible={open === 'picker'}
        setModalVisible={onClose}
        bigAmountModalSupport={canPutMoreThanTen}
        onConfirmItemToUpload={(entry, amount) => {
          onClose();
          onPut(entry, amount);
        }}
      />
      <OwnProfile isVisible={open === 'own'} onClose={onClose} />
    </>
  );
}
