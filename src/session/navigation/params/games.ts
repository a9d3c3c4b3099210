import type { MoleGameInfo } from '@/api/moleGame';

export type GamesParams = {
  Attendance: undefined;
  TycoonGame: undefined;
  /** `onEndReward` leads out of it. */
  TycoonGameReward: { onEndReward: () => void };
  MoleGame: undefined;
  MoleGamePoppingTime: { moleGameInfo: MoleGameInfo; onEndPoppingTime: () => void };
  DrawingGame: undefined;
};
