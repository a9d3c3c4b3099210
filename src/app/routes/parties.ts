import { lazyScreen } from '../stacks/lazyScreen';
import type { RouteTable } from './MainRoute';

const faces = lazyScreen(() => import('@/features/parties/keys/faces/ChangeScreen'));

export const partiesRoutes = {
  AdventCalendar: {
    screen: lazyScreen(() => import('@/features/parties/advent/AdventCalendarScreen')),
    backSwipe: 'on',
  },
  NewSemester: {
    screen: lazyScreen(() => import('@/features/parties/semester/NewSemesterScreen')),
    backSwipe: 'off',
  },
  Kuji: {
    screen: lazyScreen(() => import('@/features/parties/semester/board/KujiScreen')),
    transition: 'slide',
    backSwipe: 'on',
  },
  KujiDraw: {
    screen: lazyScreen(() => import('@/features/parties/semester/tear/KujiDrawScreen')),
    backSwipe: 'off',
    requiredRecords: ['kuji', 'drawKujiItem'],
  },
  Anniversary: {
    screen: lazyScreen(() => import('@/features/parties/firstBirthday/hub/AnniversaryScreen')),
    backSwipe: 'off',
  },
  AnniversaryExchange: {
    screen: lazyScreen(() => import('@/features/parties/firstBirthday/machine/AnniversaryExchangeScreen')),
    backSwipe: 'off',
  },
  FirstAnniversary: {
    screen: lazyScreen(() => import('@/features/parties/firstBirthday/korea/FirstAnniversaryScreen')),
    backSwipe: 'off',
  },
  FirstAnniversaryExchange: { screen: faces, backSwipe: 'off' },
  SecondAnniversary: {
    screen: lazyScreen(() => import('@/features/parties/keys/hub/SecondAnniversaryScreen')),
    backSwipe: 'off',
  },
  SecondDraw: {
    screen: lazyScreen(() => import('@/features/parties/keys/machine/SecondAnniversaryDrawScreen')),
    backSwipe: 'off',
  },
  SecondExchange: {
    screen: lazyScreen(() => import('@/features/parties/keys/swap/SecondExchangeScreen')),
    backSwipe: 'off',
  },
  Exchange: { screen: faces, backSwipe: 'off' },
  FourthAnniversary: {
    screen: lazyScreen(() => import('../stacks/FourthAnniversaryScreen')),
    backSwipe: 'off',
  },
  SecondAttendance: {
    screen: lazyScreen(() => import('@/features/parties/attendance/SecondAttendanceScreen')),
    backSwipe: 'off',
  },
  Contest: {
    screen: lazyScreen(() => import('@/features/parties/contest/grid/ContestScreen')),
    backSwipe: 'off',
  },
  ContestItem: {
    screen: lazyScreen(() => import('@/features/parties/contest/entry/ContestItemScreen')),
    transition: 'slide',
    requiredRecords: ['contestItemIds'],
  },
  Aquarium: {
    screen: lazyScreen(() => import('@/features/parties/aquarium/AquariumScreen')),
    backSwipe: 'off',
  },
  AquariumDraw: {
    screen: lazyScreen(() => import('@/features/parties/aquarium/AquariumDrawScreen')),
    backSwipe: 'off',
  },
} satisfies RouteTable;
