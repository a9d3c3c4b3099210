import type { BasicUserInfo, DayGamePictures, Endpoint, Idempotent } from '../records';

export type SortingSide = 'left' | 'right';

/** A character to be sorted. The pictures: while it waits in the queue, after a correct press, after a wrong one. */
export interface CategorizeGameCharacter {
  /** The side to which it belongs. */
  direction: SortingSide;
  normalImage: string;
  goodImage: string;
  badImage: string;
}

export interface CategorizeResources extends DayGamePictures {
  backgroundImage: string;
  feverBackgroundImage: string;
  poppingTimeBackgroundImage: string;
  /** The characters fall out of it. */
  scoop: string;
  titleImage: string;
  closeButton: string;
  rankButton: string;
  startButton: string;
  poppingTimeTitle: string;
  leftButton: string;
  rightButton: string;
  leftButtonActive: string;
  rightButtonActive: string;
  timerImage: string;
  /** The digits from 0 to 9. */
  numbers: readonly string[];
  /** The word that is shown with the number of hits in a row. */
  combo: string;
  feverTitle: string;
  resultModalCharacter: string;
  resultModalPoppingTimeCharacter: string;
  confirmImage: string;
}

export interface CategorizeGameInfo {
  /** Plays of today. */
  currentPlayCount: number;
  /** @extra The player's own best result in points, 0 before their first play. Only the local back end sends it. */
  bestPoints?: number;
  /** The second character of each side appears later in the game. */
  leftCategorizeGameCharacters: readonly CategorizeGameCharacter[];
  rightCategorizeGameCharacters: readonly CategorizeGameCharacter[];
  /** In the bonus wave all characters look like this, and both buttons are correct. */
  poppingTimeCharacter: Pick<CategorizeGameCharacter, 'normalImage' | 'goodImage'>;
  uiResources: CategorizeResources;
}

export interface CategorizeGameStart {
  categorizeGamePlay: { id: number };
  /** The play ends with a bonus wave. */
  isPoppingTime: boolean;
}

/** What the app reports about a play. The back end gives POP for no more points than a player could make. */
export interface EndOfCategorizeGame {
  categorizeGamePlayId: number;
  totalPoints: number;
}

/** The points of the play, and the POP that the player has received for it. */
export interface CategorizeGameResult {
  totalPoints: number;
  resultBasicPopBonus: number;
  resultPointsPopBonus: number;
  resultPoppingTimePopBonus: number;
}

export type CategorizeRankUser = BasicUserInfo & { totalPoints: number };

export interface CategorizeGameRankInfo {
  /** In milliseconds. The app counts the ranking's days back from this moment. */
  currentTime: number;
  /** The player's own plays of the day that was asked for. */
  myPlayRecords: readonly { totalPoints: number }[];
  /** The best first. */
  rankUsers: readonly CategorizeRankUser[];
}

export interface CategorizeGameEndpoints {
  'GET /categorizeGame/info': Endpoint<void, { categorizeGameInfo: CategorizeGameInfo }>;
  /** 400: the day's plays are used up. */
  'POST /categorizeGame/startGame': Idempotent<void, CategorizeGameStart>;
  /** Null for a play that is not the player's, is over, or cannot be over yet. */
  'POST /categorizeGame/endGame': Idempotent<
    EndOfCategorizeGame,
    { categorizeGameResult: CategorizeGameResult | null }
  >;
  /** `targetDate`: "today" or a day such as "2024-05-01". */
  'GET /categorizeGame/rank': Endpoint<{ targetDate: string }, CategorizeGameRankInfo>;
}
