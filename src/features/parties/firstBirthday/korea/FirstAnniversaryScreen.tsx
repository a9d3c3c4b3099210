import { useState } from 'react';
import { OwnerRanking, useOwnerRanking } from '@/features/prizes/ranking';
import { KujiWinners } from '@/features/prizes/winners';
import { i18n } from '@/i18n';
import { navigate } from '@/session';
import { useToggle } from '@/ui';
import { usePageData } from '@/ui/page';
import { birthdayArt } from '../birthdayArt';
import { FirstAnniversaryAttendanceModal } from '../checkIn/FirstAnniversaryAttendanceModal';
import { BirthdayHub, HUB_HEIGHT } from '../hub/BirthdayHub';
import { AdButton } from './AdButton';
import { CommercialBanner } from './CommercialBanner';
import { findOwnEntry } from './findOwnEntry';
import { loadOwners, loadRankItems, firstRankingCacheKey, rememberChoice } from './rankMemory';
import { useExchangeWinners } from './useExchangeWinners';

/** The first birthday in Korea. */
export function FirstAnniversaryScreen() {
  const { data } = usePageData(loadRankItems, [], 'birthday banners');
  const winners = useExchangeWinners();
  // Read only once: the key contains the fidget that the player chose last, and would change with each further choice.
  const [cacheKey] = useState(firstRankingCacheKey);
  const ranking = useOwnerRanking({
    cacheKey,
    heightAbove: HUB_HEIGHT,
    load: loadOwners,
    onChoose: rememberChoice,
    findOwnRow: findOwnEntry,
  });
  const [isCheckInOpen, , closeCheckIn, openCheckIn] = useToggle(false);
  return (
    <BirthdayHub
      isReady={!winners.isLoading && !ranking.page.isLoading}
      bannerPath={data?.bannerImagePath || birthdayArt.banner()}
      onCheckIn={openCheckIn}
      onExchange={() => navigate('FirstAnniversaryExchange')}
      exchangeButtonPath={birthdayArt.facesButton}
      ranking={
        <OwnerRanking
          ranking={ranking}
          tiesShareStep
          opensOwnProfile
          emptyText={i18n.t('BirthdayNobodyOwns')}
        />
      }
      touches={ranking.touchProps}
      wheel={<AdButton />}
    >
      {!!winners.data?.length && <KujiWinners announces={winners.data} showsDisplayNames showsTime />}
      <CommercialBanner commercialInfo={data?.commercialInfo} />
      {isCheckInOpen && <FirstAnniversaryAttendanceModal onClose={closeCheckIn} />}
    </BirthdayHub>
  );
}
