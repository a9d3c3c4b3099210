import { throwIfRefused } from '@/api/throwIfRefused';
import { FirstAnniversaryAPI, type ExchangeAnnounce } from '@/api/firstAnniversary';
import type { KujiAnnounce } from '@/api/kuji/records';
import { usePageData, useAutoRefresh } from '@/ui/page';

/** Who has exchanged keys for what. */
export function useExchangeWinners() {
  const page = usePageData(
    async () => (await throwIfRefused(FirstAnniversaryAPI.getAnnounces())).announces.map(toKujiAnnounce),
    [],
    // Under this name the list is kept for the next visit.
    'birthday winners',
  );
  useAutoRefresh(page.reload);
  return page;
}

const toKujiAnnounce = ({ exchangeGroup, ...rest }: ExchangeAnnounce): KujiAnnounce => ({
  ...rest,
  kujiItem: exchangeGroup.exchangeItems[0] ?? { name: '', imagePath: '' },
});
