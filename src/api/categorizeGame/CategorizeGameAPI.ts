import { BaseAPI } from '../BaseAPI';
import type { CategorizeGameEndpoints } from './records';

export class CatergorizeGameAPIHandler extends BaseAPI<CategorizeGameEndpoints> {
  readonly URL = '/categorizeGame';

  getCatergorizeGameInfo = this.endpoint('GET /categorizeGame/info');
  startCategorizeGame = this.idempotentEndpoint('POST /categorizeGame/startGame', { isStart: true });
  endCategorizeGame = this.idempotentEndpoint('POST /categorizeGame/endGame');
  getRank = this.endpoint('GET /categorizeGame/rank', { myPlayRecords: [], rankUsers: [] });
}

export const CategorizeGameAPI = new CatergorizeGameAPIHandler();
