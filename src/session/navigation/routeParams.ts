import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CollectionInfo } from '@/api/collections/records';
import type { GameType } from '@/api/games/records';

/** The tabs of `Bottom`. */
export type TabParams = {
  Home: { verified?: boolean } | undefined;
  Item: { collectionId?: number } | undefined;
  NPCNavigation: undefined;
  Friends: { tabStatus?: string | number } | undefined;
  Chats: undefined;
};

/** What the screen of a route not written out below is given; its feature writes the exact record here. */
type Open = Record<string, unknown> | undefined;

/** The signed-in app's routes by name, each with the record that its screen reads. */
export type MainParams = {
  Bottom: NavigatorScreenParams<TabParams> | undefined;
  Trade: Open;
  Game: Open;
  CustomGame: Open;
  RoomList: { gameId?: number; gameType?: GameType; isDark?: boolean; isPink?: boolean } | undefined;
  OxGame: Open;
  TradeLog: Open;
  TradeLogDetail: Open;
  DrawItem: { collection?: CollectionInfo } | undefined;
  Contest: undefined;
  ContestItem: Open;
  Setting: undefined;
  Permission: undefined;
  Friends: { tabStatus?: string | number } | undefined;
  NPCList: undefined;
  PhoneVerification: undefined;
  SubmitFidget: undefined;
  CheckMyFidget: Open;
  Disclaimer: Open;
  SubmissionComplete: undefined;
  GameList: { enterPoint?: number } | undefined;
  MapEditor: Open;
  GameEditor: Open;
  EventTrade: Open;
  SubmitAsset: undefined;
  CheckMyAsset: Open;
  Creator: undefined;
  EditInventory: { userInventoryId?: number; onReturn?: () => void } | undefined;
  SearchFriend: undefined;
  BlockedUsers: undefined;
  Report: Open;
  InviteList: undefined;
  Profile: { uid?: number; onChangeMutualStatus?: () => void } | undefined;
  EditProfile: undefined;
  UserSetting: undefined;
  ChatRoomList: undefined;
  ChatRoom: { chatRoomId?: string | number; targetUserUid?: number } | undefined;
  FirstAnniversary: undefined;
  FirstAnniversaryExchange: undefined;
  ProfileTheme: undefined;
  Leave: undefined;
  EmailVerification: undefined;
  EditAvatar: Open;
  AdventCalendar: undefined;
  FidgetIndex: undefined;
  FidgetIndexItem: Open;
  StairGame: Open;
  NewSemester: undefined;
  Kuji: undefined;
  KujiDraw: Open;
  PoppingTime: Open;
  StairGameHome: undefined;
  Anniversary: undefined;
  AnniversaryExchange: undefined;
  Attendance: undefined;
  TycoonGame: undefined;
  TycoonGameReward: Open;
  Aquarium: { type?: string | number } | undefined;
  AquariumDraw: Open;
  CatTennis: undefined;
  SecondAnniversary: undefined;
  CategorizeGame: Open;
  SecondAttendance: Open;
  SecondDraw: Open;
  SecondExchange: Open;
  MoleGame: undefined;
  MoleGamePoppingTime: Open;
  Lottery: undefined;
  DrawingGame: Open;
  Exchange: undefined;
  Promotion: undefined;
  OfflineReward: undefined;
  ItemExchange: { restrictMode?: boolean; costItemId?: number; unitPerInsert?: number } | undefined;
  Gatcha: undefined;
  GatchaMachine: Open;
  CoinExchange: Open;
  FourthAnniversary: undefined;
};

/** The signed-out app's routes. */
export type OnboardingParams = {
  Start: undefined;
  SignUp: undefined;
  SignIn: undefined;
  PhoneNumVerification: undefined;
  EmailVerification: undefined;
  ResetPasswordScreen: { username: string; accessToken: string };
  LegalAgreement: undefined;
};

declare global {
  // eslint-disable-next-line typescript/no-namespace -- the navigation library reads its route names here
  namespace ReactNavigation {
    interface RootParamList
      extends MainParams, Omit<OnboardingParams, keyof MainParams>, Omit<TabParams, keyof MainParams> {}
  }
}
