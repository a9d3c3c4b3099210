import { RouletteType } from '@/api/users/records';
import { KujiRankContainer } from '@/features/ranking';
import { FloatingAdsButton } from '@/features/roulette';
import { KujiWinners, useAnnounces } from '@/features/winners';
import { navigate } from '@/session';
import { useToggle } from '@/ui';
import { birthdayArt } from '../birthdayArt';
import { AnniversaryAttendanceModal } from '../checkIn/AnniversaryAttendanceModal';
import { useBirthdayCheckIn } from '../checkIn/useBirthdayCheckIn';
import { BirthdayHub } from './BirthdayHub';

const EVENT = 'firstAnniversary';

/** The first birthday everywhere but in Korea. */
export function AnniversaryScreen() {
  const { data, isOver } = useAnnounces(EVENT);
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
      {!isOver && <KujiWinners announces={data?.recentAnnounceList} />}
      {isCheckInOpen && <AnniversaryAttendanceModal checkIn={checkIn} onClose={closeCheckIn} />}
    </BirthdayHub>
  );
}
