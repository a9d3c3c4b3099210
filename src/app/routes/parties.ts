import { lazyScreen } from '../stacks/lazyScreen';
import type { RouteTable } from './MainRoute';

const faces = lazyScreen(() =>
  import('@/features/parties/keys/faces/ChangeScreen').then((m) => m.ChangeScreen),
);

export const partiesRoutes = {
  AdventCalendar: {
    screen: lazyScreen(() =>
      import('@/features/parties/advent/AdventCalendarScreen').then((m) => m.AdventCalendarScreen),
    ),
    backSwipe: 'on',
  },
  NewSemester: {
    screen: lazyScreen(() =>
      import('@/features/parties/semester/NewSemesterScreen').then((m) => m.NewSemesterScreen),
    ),
    backSwipe: 'off',
  },
  Kuji: {
    screen: lazyScreen(() =>
      import('@/features/parties/semester/board/KujiScreen').then((m) => m.KujiScreen),
    ),
    transition: 'slide',
    backSwipe: 'on',
  },
  KujiDraw: {
    screen: lazyScreen(() =>
      import('@/features/parties/semester/tear/KujiDrawScreen').then((m) => m.KujiDrawScreen),
    ),
    backSwipe: 'off',
    records: ['kuji', 'drawKujiItem'],
  },
  Anniversary: {
    screen: lazyScreen(() =>
      import('@/features/parties/firstBirthday/hub/AnniversaryScreen').then((m) => m.AnniversaryScreen),
    ),
    backSwipe: 'off',
  },
  AnniversaryExchange: {
    screen: lazyScreen(() =>
      import('@/features/parties/firstBirthday/machine/AnniversaryExchangeScreen').then(
        (m) => m.AnniversaryExchangeScreen,
      ),
    ),
    backSwipe: 'off',
  },
  FirstAnniversary: {
    screen: lazyScreen(() =>
      import('@/features/parties/firstBirthday/korea/FirstAnniversaryScreen').then(
        (m) => m.FirstAnniversaryScreen,
      ),
    ),
    backSwipe: 'off',
  },
  FirstAnniversaryExchange: { screen: faces, backSwipe: 'off' },
  SecondAnniversary: {
    screen: lazyScreen(() =>
      import('@/features/parties/keys/hub/SecondAnniversaryScreen').then((m) => m.SecondAnniversaryScreen),
    ),
    backSwipe: 'off',
  },
  SecondDraw: {
    screen: lazyScreen(() =>
      import('@/features/parties/keys/machine/SecondAnniversaryDrawScreen').then(
        (m) => m.SecondAnniversaryDrawScreen,
      ),
    ),
    backSwipe: 'off',
  },
  SecondExchange: {
    screen: lazyScreen(() =>
      import('@/features/parties/keys/swap/SecondExchangeScreen').then((m) => m.SecondExchangeScreen),
    ),
    backSwipe: 'off',
  },
  Exchange: { screen: faces, backSwipe: 'off' },
  FourthAnniversary: {
    screen: lazyScreen(() =>
      import('../stacks/FourthAnniversaryScreen').then((m) => m.FourthAnniversaryScreen),
    ),
    backSwipe: 'off',
  },
  SecondAttendance: {
    screen: lazyScreen(() =>
      import('@/features/parties/attendance/SecondAttendanceScreen').then((m) => m.SecondAttendanceScreen),
    ),
    backSwipe: 'off',
  },
} satisfies RouteTable;
