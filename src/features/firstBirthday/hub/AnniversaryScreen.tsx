import { accepted } from '@/api/accepted';
import { KujiAPI } from '@/api/kuji';
import { RouletteType } from '@/api/users/records';
import { KujiRankContainer } from '@/features/ranking';
import { FloatingAdsButton } from '@/features/roulette';
import { KujiWinners } from '@/features/winners';
import { navigate } from '@/session';
import { useToggle } from '@/ui';
import { useFresh, usePageData } from '@/ui/page';
import { birthdayArt } from '../birthdayArt';
import { AnniversaryAttendanceModal } from '../checkIn/AnniversaryAttendanceModal';
import { useBirthdayCheckIn } from '../checkIn/useBirthdayCheckIn';
import { BirthdayHub } from './BirthdayHub';

const EVENT = 'firstAnniversary';

/** The first birthday everywhere but in Korea. */
export function AnniversaryScreen() {
  const { data, reload } = usePageData(() => accepted(KujiAPI.getRecentAnnounce({ event: EVENT })));
  // Perhaps the player has just won something.
  useFresh(reload);
  // Loaded with the page, so that the presents are there with the first press.
  const checkIn = useBirthdayCheckIn();
  const [isCheckInOpen, , closeCheckIn, showCheckIn] = useToggle(false);
  const openCheckIn = () => {
    showCheckIn();
    void checkIn.page.reload();
  };
  return (
    <BirthdayHub
      bannerPath={data?.bannerUrl || birthdayArt.banner()}
      onCheckIn={openCheckIn}
      onExchange={() => navigate('AnniversaryExchange')}
      exchangePath={birthdayArt.exchangeButton}
      ranking={<KujiRankContainer event={EVENT} />}
      wheel={
        <FloatingAdsButton
          event={EVENT}
          rouletteType={RouletteType.EVENTROOM}
          activeImagePath={birthdayArt.ticket.able}
          inactiveImagePath={birthdayArt.ticket.spent}
        />
      }
    >
      <KujiWinners announces={data?.recentAnnounceList} />
      {isCheckInOpen && <AnniversaryAttendanceModal checkIn={checkIn} onClose={closeCheckIn} />}
    </BirthdayHub>
  );
}
