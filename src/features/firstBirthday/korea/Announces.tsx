import { accepted } from '@/api/accepted';
import { FirstAnniversaryAPI, type ExchangeAnnounce } from '@/api/firstAnniversary';
import type { KujiAnnounce } from '@/api/kuji/records';
import { KujiWinners } from '@/features/winners';
import { useFresh, usePageData } from '@/ui/page';

/** Who has exchanged keys for what. Nothing while nobody has. */
export function Announces() {
  const { data, reload } = usePageData(async () =>
    (await accepted(FirstAnniversaryAPI.getAnnounces())).announces.map(toKujiAnnounce),
  );
  useFresh(reload);
  return data && data.length > 0 && <KujiWinners announces={data} isPersonal showsTime />;
}

const toKujiAnnounce = ({ exchangeGroup, ...rest }: ExchangeAnnounce): KujiAnnounce => ({
  ...rest,
  kujiItem: exchangeGroup.exchangeItems[0] ?? { name: '', imagePath: '' },
});
