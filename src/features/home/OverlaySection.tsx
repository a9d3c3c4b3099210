import { BirthdayCheckIn } from '@/features/parties/firstBirthday';
import { ShopOverlay } from '@/features/shop';
import type { HomeScreenState } from './state/useHomeScreenState';

/** What opens over the whole tab: the shop, or the birthday's check-in after a press on the banner `googlePlay`. */
export function OverlaySection({ home }: { home: HomeScreenState }) {
  return (
    <>
      <ShopOverlay isVisible={home.openShopModal} onClose={home.onShopClose} initialItem={home.shopTarget} />
      {home.googleModal && <BirthdayCheckIn onClose={() => home.setGoogleModal(false)} />}
    </>
  );
}
