import type {
  PoppingTimeResources,
  StairCharacterMotions,
  StairGame,
  StairGameOption,
  StairUiResources,
  UserStairGame,
  UserStairGamePlay,
} from '@/api/stairGame';

interface PoppingTimeParams {
  poppingTimeResources: PoppingTimeResources;
  uiResources: StairUiResources;
  userStairGamePlayId: number;
}

/** The records of a play that the back end has begun. */
export interface StairGameParams extends Omit<PoppingTimeParams, 'userStairGamePlayId'> {
  stairGame: StairGame;
  stairGameOption: StairGameOption;
  stairCharacterInfo: { motions: StairCharacterMotions };
  userStairGame: UserStairGame;
  userStairGamePlay: UserStairGamePlay;
}

export type ArcadeParams = {
  StairGame: StairGameParams;
  PoppingTime: PoppingTimeParams;
  StairGameHome: undefined;
  CatTennis: undefined;
  CategorizeGame: undefined;
};
