import type { Endpoint } from '../records';

export enum TycoonGameCustomerType {
  COMMON = 0,
  SPECIAL = 1,
}

export enum TycoonGameCustomerMotionType {
  DEFAULT = 0,
  GOOD = 1,
  BAD = 2,
  CHANGE = 3,
  CHANGE2 = 4,
}

export interface TycoonGameCustomer {
  id: number;
  type: TycoonGameCustomerType;
  /** One of each type, in the order of their numbers. */
  tycoonGameCustomerMotions: readonly { id: number; type: TycoonGameCustomerMotionType; imagePath: string }[];
}

interface TycoonGameUi {
  wrongMarkImage: string;
  closeButtonImage: string;
  currentArrowImage: string;
  customerCountImage: string;
  counterIconImage: string;
}

/** What a special guest leaves behind. */
export interface SpecialRewardBox {
  customerId: number;
  bigClosed: string;
  bigOpen: string;
}

interface TycoonGameImages {
  mainTitleImage: string;
  /** The first for the second play of the day; the last when no play is left. */
  adStartButtons: readonly string[];
  readyDisplay: string;
  goDisplay: string;
  gameEndDisplay: string;
  /** From all the time to none. */
  timerImages: readonly string[];
  specialCustomerShowTitle: string;
  specialRewardBox: readonly SpecialRewardBox[];
  specialRewardTitle: string;
  touchBoxText: string;
  confirmButton: string;
  rewardBackground: string;
  rewardCharacter: string;
  rewardSpeechBubbles: readonly string[];
  rewardBox: readonly { id: number; closed: string; open: string }[];
  /** What is drawn: "-", "ㅣ", "o", "^", "♥". */
  questionImages: readonly string[];
  questionBubble: string;
}

/** What dresses and casts the games of the snack shop. */
export interface TycoonGameInfo {
  id: number;
  backgroundImage: string;
  tycoonGameCustomers: readonly TycoonGameCustomer[];
  tycoonGameUi: TycoonGameUi;
  imageResources: TycoonGameImages;
  soundResources: { ready: string; go: string };
}

export interface SpecialReward {
  rewardImage: string;
  /** POP that has been paid. */
  rewardAmount: number;
}

export interface TycoonGameEndpoints {
  'GET /tycoonGame/info': Endpoint<void, { tycoonGameInfo: TycoonGameInfo }>;
  /** Whether a special guest ends the next play. */
  'GET /tycoonGame/isSpecialGuest': Endpoint<void, { result: boolean }>;
  /** 400: no guest has been announced, or this one has paid. */
  'POST /tycoonGame/rewardSpecialGuest': Endpoint<void, { specialReward: SpecialReward }>;
}
