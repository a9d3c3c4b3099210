import { accepted } from '@/api/accepted';
import { GamesAPI, type CoverImage, type GameInfo } from '@/api/games';

export interface LoadedGame {
  game: GameInfo;
  covers: readonly CoverImage[];
}

/** Everything or nothing: what had not come would be saved as empty, and a private adventure as public. */
export async function loadGame(gameId: number): Promise<LoadedGame> {
  const [{ game }, { coverImages: covers }] = await Promise.all([
    accepted(GamesAPI.getGame({ gameId })),
    accepted(GamesAPI.getCoverImages()),
  ]);
  return { game, covers };
}
