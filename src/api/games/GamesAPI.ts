import { BaseAPI } from '../BaseAPI';
import type { GamesEndpoints } from './records';

export class GamesAPIHandler extends BaseAPI<GamesEndpoints> {
  readonly URL = '/games';

  getGameCharactersInfo = this.endpoint('GET /games/characters');
  setGameUser = this.endpoint('POST /games/gameUser');
  updateGameUserCharacter = this.endpoint('POST /games/gameUser/updateCharacter');
  getCharactersWithMotions = this.endpoint('GET /games/characters/motions');
  createGame = this.endpoint('POST /games/create');
  updateGame = this.endpoint('POST /games/update');
  deleteGame = this.endpoint('POST /games/delete');
  getGame = this.endpoint('GET /games/findById');
  getMyGame = this.endpoint('GET /games/myGames', { games: [] });
  getRecentGames = this.endpoint('GET /games/recent', { games: [] });
  getFeaturedGames = this.endpoint('GET /games/featured', { games: [] });
  getGamesByUsername = this.endpoint('GET /games/recentByUsername', { games: [] });
  getCoverImages = this.endpoint('GET /games/coverImages');
}

export const GamesAPI = new GamesAPIHandler();
