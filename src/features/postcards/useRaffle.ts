import { useEffect, useRef } from 'react';
import { accepted } from '@/api/accepted';
import { SecondAnniversaryAPI } from '@/api/secondAnniversary';
import { usePageData } from '@/ui/page';

/** The back end's clock may be a moment behind. */
const GRACE_MS = 1500;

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
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    page,
    markSent: () => {
      page.setData((data) => ({ ...data, isSendRaffleToday: true }));
      void page.reload();
    },
    /** The round is over: its winners are drawn, and the next one begins. */
    renew: () => {
      timer.current = setTimeout(() => void page.reload(), GRACE_MS);
    },
  };
}
