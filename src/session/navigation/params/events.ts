import type { KujiInfo, KujiPrize } from '@/api/kuji/records';

export type EventsParams = {
  FirstAnniversary: undefined;
  AdventCalendar: undefined;
  NewSemester: undefined;
  Kuji: undefined;
  KujiDraw: { kuji: KujiInfo; drawKujiItem: KujiPrize; isBadge?: boolean } | undefined;
  Anniversary: undefined;
  AnniversaryExchange: undefined;
  Lottery: undefined;
};
