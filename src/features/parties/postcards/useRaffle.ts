import { accepted } from '@/api/accepted';
import { SecondAnniversaryAPI } from '@/api/secondAnniversary';
import { koreanDay } from '@/i18n/time';
import { usePageData } from '@/ui/page';

/** The round that runs, and the day whose postcard has gone. */
export function useRaffle() {
  const page = usePageData(async () => {
    const today = koreanDay();
    const [{ raffleInfo }, { isSendRaffleToday }] = await Promise.all([
      accepted(SecondAnniversaryAPI.getRaffleInfo({})),
      accepted(SecondAnniversaryAPI.getIsSendRaffleToday()),
    ]);
    if (!raffleInfo) throw new Error('no raffle runs');
    return { raffleInfo, sentOn: isSendRaffleToday ? today : undefined };
  });
  const markSent = () => {
    page.setData((data) => ({ ...data, sentOn: koreanDay() }));
    void page.reload();
  };
  return { page, markSent };
}
