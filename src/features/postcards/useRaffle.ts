import { accepted } from '@/api/accepted';
import { SecondAnniversaryAPI } from '@/api/secondAnniversary';
import { usePageData } from '@/ui/page';

/** The round that runs, and whether today's postcard has gone. */
export function useRaffle() {
  const page = usePageData(async () => {
    const [{ raffleInfo }, { isSendRaffleToday }] = await Promise.all([
      accepted(SecondAnniversaryAPI.getRaffleInfo({})),
      accepted(SecondAnniversaryAPI.getIsSendRaffleToday()),
    ]);
    if (!raffleInfo) throw new Error('no raffle runs');
    return { raffleInfo, isSendRaffleToday };
  });
  const markSent = () => {
    page.setData((data) => ({ ...data, isSendRaffleToday: true }));
    void page.reload();
  };
  return { page, markSent };
}
