import type { ComponentType } from 'react';
import type { MainParams } from '@/session';
import { lazyScreen } from './stacks/lazyScreen';
import type { BackSwipe, Transition } from './stacks/transitions';
import { unbuilt } from './stacks/unbuilt';
import { BottomScreen } from './tabs/BottomScreen';

export interface MainRoute {
  screen: ComponentType;
  transition?: Transition;
  backSwipe?: BackSwipe;
  /** Parameters that no link can carry: without them the route leads to the tabs. */
  records?: readonly string[];
  /** Shows the stack's own title row. */
  hasHeader?: boolean;
}

/** Every route of the signed-in app, in one table. A new screen is one line here. */
export const mainRoutes: Record<keyof MainParams, MainRoute> = {
  Bottom: { screen: BottomScreen },
  Trade: { screen: unbuilt('ScreenTrade'), backSwipe: 'off' },
  Game: { screen: unbuilt('ScreenGame'), backSwipe: 'off' },
  CustomGame: { screen: unbuilt('ScreenCustomGame'), backSwipe: 'off' },
  RoomList: { screen: unbuilt('ScreenRoomList') },
  OxGame: { screen: unbuilt('ScreenOxGame'), backSwipe: 'off' },
  TradeLog: { screen: unbuilt('ScreenTradeLog') },
  TradeLogDetail: { screen: unbuilt('ScreenTradeLogDetail'), records: ['log'] },
  DrawItem: {
    screen: lazyScreen(() => import('@/features/draw/GetItemScreen').then((m) => m.GetItemScreen), true),
    backSwipe: 'off',
  },
  Contest: { screen: unbuilt('ScreenContest'), backSwipe: 'off' },
  ContestItem: {
    screen: unbuilt('ScreenContestItem'),
    transition: 'slide',
    backSwipe: 'iosOnly',
    records: ['contest', 'item'],
  },
  Setting: {
    screen: lazyScreen(() =>
      import('@/features/accounts/settings/SettingScreen').then((m) => m.SettingScreen),
    ),
    transition: 'slide',
    hasHeader: true,
  },
  Permission: {
    screen: lazyScreen(() =>
      import('@/features/accounts/permission/PermissionScreen').then((m) => m.PermissionScreen),
    ),
  },
  Friends: { screen: unbuilt('Friends'), transition: 'slide' },
  NPCList: { screen: unbuilt('ScreenNPCList'), transition: 'slide' },
  PhoneVerification: {
    screen: lazyScreen(() =>
      import('@/features/accounts/phone/PhoneVerificationScreen').then((m) => m.PhoneVerificationScreen),
    ),
  },
  SubmitFidget: { screen: unbuilt('ScreenSubmitFidget') },
  CheckMyFidget: { screen: unbuilt('ScreenCheckMyFidget') },
  Disclaimer: { screen: unbuilt('ScreenDisclaimer'), records: ['originalImage'] },
  SubmissionComplete: { screen: unbuilt('ScreenSubmissionComplete') },
  GameList: { screen: unbuilt('ScreenGameList'), backSwipe: 'off' },
  MapEditor: { screen: unbuilt('ScreenMapEditor'), backSwipe: 'off', records: ['gameInfo'] },
  GameEditor: { screen: unbuilt('ScreenGameEditor'), backSwipe: 'off', records: ['gameInfo'] },
  EventTrade: { screen: unbuilt('ScreenEventTrade'), backSwipe: 'off', records: ['roomEvent'] },
  SubmitAsset: { screen: unbuilt('ScreenSubmitAsset') },
  CheckMyAsset: { screen: unbuilt('ScreenCheckMyAsset') },
  Creator: { screen: unbuilt('ScreenCreator') },
  EditInventory: {
    screen: unbuilt('ScreenEditInventory'),
    transition: 'slide',
    backSwipe: 'off',
  },
  SearchFriend: { screen: unbuilt('ScreenSearchFriend'), transition: 'slide' },
  BlockedUsers: { screen: unbuilt('ScreenBlockedUsers'), transition: 'slide' },
  Report: { screen: unbuilt('ScreenReport'), transition: 'slide' },
  InviteList: { screen: unbuilt('ScreenInviteList'), transition: 'slide' },
  Profile: { screen: unbuilt('ScreenProfile'), transition: 'slide', backSwipe: 'iosOnly' },
  EditProfile: { screen: unbuilt('ScreenEditProfile'), transition: 'slide', backSwipe: 'iosOnly' },
  UserSetting: {
    screen: lazyScreen(() =>
      import('@/features/accounts/settings/UserSettingScreen').then((m) => m.UserSettingScreen),
    ),
    transition: 'slide',
    backSwipe: 'on',
  },
  ChatRoomList: { screen: unbuilt('ScreenChatRoomList'), transition: 'slide', backSwipe: 'iosOnly' },
  ChatRoom: { screen: unbuilt('ScreenChatRoom'), transition: 'slide', backSwipe: 'iosOnly' },
  FirstAnniversary: { screen: unbuilt('ScreenFirstAnniversary'), backSwipe: 'off' },
  FirstAnniversaryExchange: { screen: unbuilt('ScreenFirstAnniversaryExchange'), backSwipe: 'off' },
  ProfileTheme: { screen: unbuilt('ScreenProfileTheme'), backSwipe: 'off' },
  Leave: {
    screen: lazyScreen(() => import('@/features/accounts/leave/LeaveScreen').then((m) => m.LeaveScreen)),
    transition: 'slide',
    backSwipe: 'on',
  },
  EmailVerification: {
    screen: lazyScreen(() =>
      import('@/features/accounts/email/EmailVerificationScreen').then((m) => m.EmailVerificationScreen),
    ),
    transition: 'slide',
    backSwipe: 'on',
  },
  EditAvatar: { screen: unbuilt('ScreenEditAvatar'), transition: 'slide', backSwipe: 'off' },
  AdventCalendar: { screen: unbuilt('ScreenAdventCalendar'), backSwipe: 'on' },
  FidgetIndex: { screen: unbuilt('ScreenFidgetIndex'), transition: 'slide', backSwipe: 'on' },
  FidgetIndexItem: { screen: unbuilt('ScreenFidgetIndexItem'), transition: 'slide', backSwipe: 'on' },
  StairGame: {
    screen: unbuilt('ScreenStairGame'),
    transition: 'scaleIn',
    backSwipe: 'off',
    records: ['stairGame', 'onGameEnd'],
  },
  NewSemester: { screen: unbuilt('ScreenNewSemester'), backSwipe: 'off' },
  Kuji: { screen: unbuilt('ScreenKuji'), transition: 'slide', backSwipe: 'on' },
  KujiDraw: {
    screen: unbuilt('ScreenKujiDraw'),
    backSwipe: 'off',
    records: ['kuji', 'drawKujiItem'],
  },
  PoppingTime: {
    screen: unbuilt('ScreenPoppingTime'),
    transition: 'scaleIn',
    backSwipe: 'off',
    records: ['poppingTimeResources', 'onEndPoppingTime'],
  },
  StairGameHome: { screen: unbuilt('ScreenStairGameHome') },
  Anniversary: { screen: unbuilt('ScreenAnniversary'), backSwipe: 'off' },
  AnniversaryExchange: { screen: unbuilt('ScreenAnniversaryExchange'), backSwipe: 'off' },
  Attendance: { screen: unbuilt('ScreenAttendance'), backSwipe: 'off' },
  TycoonGame: { screen: unbuilt('ScreenTycoonGame'), backSwipe: 'off' },
  TycoonGameReward: {
    screen: unbuilt('ScreenTycoonGameReward'),
    transition: 'scaleIn',
    backSwipe: 'off',
    records: ['onEndReward'],
  },
  Aquarium: { screen: unbuilt('ScreenAquarium'), backSwipe: 'off' },
  AquariumDraw: {
    screen: unbuilt('ScreenAquariumDraw'),
    backSwipe: 'off',
    records: ['drawResources'],
  },
  CatTennis: { screen: unbuilt('ScreenCatTennis'), backSwipe: 'off' },
  SecondAnniversary: { screen: unbuilt('ScreenSecondAnniversary'), backSwipe: 'off' },
  CategorizeGame: { screen: unbuilt('ScreenCategorizeGame'), backSwipe: 'off' },
  SecondAttendance: { screen: unbuilt('ScreenSecondAttendance'), backSwipe: 'off' },
  SecondDraw: { screen: unbuilt('ScreenSecondDraw'), backSwipe: 'off' },
  SecondExchange: { screen: unbuilt('ScreenSecondExchange'), backSwipe: 'off' },
  MoleGame: { screen: unbuilt('ScreenMoleGame'), backSwipe: 'off' },
  MoleGamePoppingTime: {
    screen: unbuilt('ScreenMoleGamePoppingTime'),
    backSwipe: 'off',
    records: ['moleGameInfo', 'onEndPoppingTime'],
  },
  Lottery: { screen: unbuilt('ScreenLottery'), backSwipe: 'off' },
  DrawingGame: { screen: unbuilt('ScreenDrawingGame'), backSwipe: 'off' },
  Exchange: { screen: unbuilt('ScreenExchange'), backSwipe: 'off' },
  Promotion: { screen: unbuilt('ScreenPromotion'), backSwipe: 'off' },
  OfflineReward: { screen: unbuilt('ScreenOfflineReward'), backSwipe: 'off' },
  ItemExchange: { screen: unbuilt('ScreenItemExchange'), backSwipe: 'off' },
  Gatcha: { screen: unbuilt('ScreenGatcha'), backSwipe: 'off' },
  GatchaMachine: {
    screen: unbuilt('ScreenGatchaMachine'),
    transition: 'fadeFromBottom',
    backSwipe: 'off',
    records: ['kujiInfo'],
  },
  CoinExchange: { screen: unbuilt('ScreenCoinExchange'), backSwipe: 'off', records: ['kujiInfo'] },
  FourthAnniversary: { screen: unbuilt('ScreenFourthAnniversary'), backSwipe: 'off' },
};
