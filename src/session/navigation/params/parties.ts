import type { NavigatorScreenParams } from '@react-navigation/native';
import type { KujiInfo, KujiPrize } from '@/api/kuji/records';
import type { NpcParams } from './npc';

/** The fourth birthday's own stack. */
export type FourthAnniversaryParams = {
  Index: undefined;
  Draw: undefined;
  Raffle: undefined;
  /** The black hole, for expired tickets alone. The main stack has another screen of this name. */
  Exchange: NpcParams['ItemExchange'];
};

export type PartiesParams = {
  AdventCalendar: undefined;
  NewSemester: undefined;
  Kuji: undefined;
  KujiDraw: { kuji: KujiInfo; drawKujiItem: KujiPrize; isBadge?: boolean } | undefined;
  Anniversary: undefined;
  AnniversaryExchange: undefined;
  FirstAnniversary: undefined;
  FirstAnniversaryExchange: undefined;
  SecondAnniversary: undefined;
  SecondDraw: undefined;
  SecondExchange: undefined;
  Exchange: undefined;
  FourthAnniversary: NavigatorScreenParams<FourthAnniversaryParams> | undefined;
  SecondAttendance: undefined;
};
