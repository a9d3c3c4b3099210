import type { ComponentType } from 'react';
import type { MainParams } from '@/session';
import { lazyScreen } from './stacks/lazyScreen';
import type { BackSwipe, Transition } from './stacks/transitions';
import { unbuilt } from './stacks/UnbuiltScreen';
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
  Trade: { screen: unbuilt('Trade room', '거래방'), backSwipe: 'off' },
  Game: { screen: unbuilt('Game room', '게임방'), backSwipe: 'off' },
  CustomGame: { screen: unbuilt('Adventure', '모험'), backSwipe: 'off' },
  RoomList: { screen: unbuilt('Rooms', '방 목록') },
  OxGame: { screen: unbuilt('O/X quiz', 'O/X 퀴즈'), backSwipe: 'off' },
  TradeLog: { screen: unbuilt('Trade history', '거래 기록') },
  TradeLogDetail: { screen: unbuilt('Trade', '거래'), records: ['log'] },
  DrawItem: {
    screen: lazyScreen(() => import('@/features/draw/GetItemScreen').then((m) => m.GetItemScreen), true),
    backSwipe: 'off',
  },
  Contest: { screen: unbuilt('Contest', '콘테스트'), backSwipe: 'off' },
  ContestItem: {
    screen: unbuilt('Contest entry', '콘테스트 작품'),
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
  Friends: { screen: unbuilt('Friends', '친구'), transition: 'slide' },
  NPCList: { screen: unbuilt('Neighbours', '이웃'), transition: 'slide' },
  PhoneVerification: {
    screen: lazyScreen(() =>
      import('@/features/accounts/phone/PhoneVerificationScreen').then((m) => m.PhoneVerificationScreen),
    ),
  },
  SubmitFidget: { screen: unbuilt('Submit a fidget', '토뭉이 제출') },
  CheckMyFidget: { screen: unbuilt('My submitted fidgets', '내가 제출한 토뭉이') },
  Disclaimer: { screen: unbuilt('Before you submit', '제출 전 안내'), records: ['originalImage'] },
  SubmissionComplete: { screen: unbuilt('Submitted', '제출 완료') },
  GameList: { screen: unbuilt('Adventures', '모험 목록'), backSwipe: 'off' },
  MapEditor: { screen: unbuilt('Map editor', '맵 만들기'), backSwipe: 'off', records: ['gameInfo'] },
  GameEditor: { screen: unbuilt('Game editor', '게임 만들기'), backSwipe: 'off', records: ['gameInfo'] },
  EventTrade: { screen: unbuilt('Event trade', '이벤트 거래'), backSwipe: 'off', records: ['roomEvent'] },
  SubmitAsset: { screen: unbuilt('Submit an asset', '에셋 제출') },
  CheckMyAsset: { screen: unbuilt('My submitted assets', '내가 제출한 에셋') },
  Creator: { screen: unbuilt('Creator studio', '크리에이터 스튜디오') },
  EditInventory: {
    screen: unbuilt('Edit display', '인벤토리 꾸미기'),
    transition: 'slide',
    backSwipe: 'off',
  },
  SearchFriend: { screen: unbuilt('Find friends', '친구 찾기'), transition: 'slide' },
  BlockedUsers: { screen: unbuilt('Blocked players', '차단한 사용자'), transition: 'slide' },
  Report: { screen: unbuilt('Report', '신고'), transition: 'slide' },
  InviteList: { screen: unbuilt('Invitations', '초대 목록'), transition: 'slide' },
  Profile: { screen: unbuilt('Profile', '프로필'), transition: 'slide', backSwipe: 'iosOnly' },
  EditProfile: { screen: unbuilt('Edit profile', '프로필 편집'), transition: 'slide', backSwipe: 'iosOnly' },
  UserSetting: {
    screen: lazyScreen(() =>
      import('@/features/accounts/settings/UserSettingScreen').then((m) => m.UserSettingScreen),
    ),
    transition: 'slide',
    backSwipe: 'on',
  },
  ChatRoomList: { screen: unbuilt('Chats', '채팅'), transition: 'slide', backSwipe: 'iosOnly' },
  ChatRoom: { screen: unbuilt('Chat', '채팅방'), transition: 'slide', backSwipe: 'iosOnly' },
  FirstAnniversary: { screen: unbuilt('First anniversary', '1주년'), backSwipe: 'off' },
  FirstAnniversaryExchange: { screen: unbuilt('Anniversary exchange', '1주년 교환소'), backSwipe: 'off' },
  ProfileTheme: { screen: unbuilt('Profile themes', '프로필 테마'), backSwipe: 'off' },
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
  EditAvatar: { screen: unbuilt('Choose an avatar', '아바타 고르기'), transition: 'slide', backSwipe: 'off' },
  AdventCalendar: { screen: unbuilt('Advent calendar', '어드벤트 캘린더'), backSwipe: 'on' },
  FidgetIndex: { screen: unbuilt('Fidget book', '토뭉이 도감'), transition: 'slide', backSwipe: 'on' },
  FidgetIndexItem: { screen: unbuilt('Fidget book page', '도감'), transition: 'slide', backSwipe: 'on' },
  StairGame: {
    screen: unbuilt('Stair game', '계단 게임'),
    transition: 'scaleIn',
    backSwipe: 'off',
    records: ['stairGame', 'onGameEnd'],
  },
  NewSemester: { screen: unbuilt('New semester', '새 학기'), backSwipe: 'off' },
  Kuji: { screen: unbuilt('Kuji', '쿠지'), transition: 'slide', backSwipe: 'on' },
  KujiDraw: {
    screen: unbuilt('Kuji ticket', '쿠지 뽑기'),
    backSwipe: 'off',
    records: ['kuji', 'drawKujiItem'],
  },
  PoppingTime: {
    screen: unbuilt('Popping time', '팝핑 타임'),
    transition: 'scaleIn',
    backSwipe: 'off',
    records: ['poppingTimeResources', 'onEndPoppingTime'],
  },
  StairGameHome: { screen: unbuilt('Stair game', '계단 게임') },
  Anniversary: { screen: unbuilt('Anniversary', '기념일'), backSwipe: 'off' },
  AnniversaryExchange: { screen: unbuilt('Anniversary exchange', '기념일 교환소'), backSwipe: 'off' },
  Attendance: { screen: unbuilt('Snack time', '간식 시간'), backSwipe: 'off' },
  TycoonGame: { screen: unbuilt('Tycoon', '타이쿤'), backSwipe: 'off' },
  TycoonGameReward: {
    screen: unbuilt('Tycoon reward', '타이쿤 보상'),
    transition: 'scaleIn',
    backSwipe: 'off',
    records: ['onEndReward'],
  },
  Aquarium: { screen: unbuilt('Aquarium', '아쿠아리움'), backSwipe: 'off' },
  AquariumDraw: {
    screen: unbuilt('Aquarium draw', '아쿠아리움 뽑기'),
    backSwipe: 'off',
    records: ['drawResources'],
  },
  CatTennis: { screen: unbuilt('Cat tennis', '고양이 테니스'), backSwipe: 'off' },
  SecondAnniversary: { screen: unbuilt('Second anniversary', '2주년'), backSwipe: 'off' },
  CategorizeGame: { screen: unbuilt('Sorting game', '분류 게임'), backSwipe: 'off' },
  SecondAttendance: { screen: unbuilt('Anniversary check-in', '2주년 출석'), backSwipe: 'off' },
  SecondDraw: { screen: unbuilt('Key machine', '열쇠 뽑기'), backSwipe: 'off' },
  SecondExchange: { screen: unbuilt('Anniversary exchange', '2주년 교환소'), backSwipe: 'off' },
  MoleGame: { screen: unbuilt('Mole game', '두더지 게임'), backSwipe: 'off' },
  MoleGamePoppingTime: {
    screen: unbuilt('Mole bonus', '두더지 보너스'),
    backSwipe: 'off',
    records: ['moleGameInfo', 'onEndPoppingTime'],
  },
  Lottery: { screen: unbuilt('Lottery', '복권'), backSwipe: 'off' },
  DrawingGame: { screen: unbuilt('Drawing game', '그리기 게임'), backSwipe: 'off' },
  Exchange: { screen: unbuilt('Exchange', '교환소'), backSwipe: 'off' },
  Promotion: { screen: unbuilt('Special offer', '특별 상품'), backSwipe: 'off' },
  OfflineReward: { screen: unbuilt('Bubble trip', '비눗방울 여행'), backSwipe: 'off' },
  ItemExchange: { screen: unbuilt('Black hole', '블랙홀'), backSwipe: 'off' },
  Gatcha: { screen: unbuilt('Capsule machines', '가챠'), backSwipe: 'off' },
  GatchaMachine: {
    screen: unbuilt('Capsule machine', '가챠 머신'),
    transition: 'fadeFromBottom',
    backSwipe: 'off',
    records: ['kujiInfo'],
  },
  CoinExchange: { screen: unbuilt('Coin exchange', '코인 교환'), backSwipe: 'off', records: ['kujiInfo'] },
  FourthAnniversary: { screen: unbuilt('Fourth anniversary', '4주년'), backSwipe: 'off' },
};
