import { BaseAPI } from '../BaseAPI';
import type { CatTennisEndpoints } from './records';

export class CatTennisAPIHandler extends BaseAPI<CatTennisEndpoints> {
  readonly URL = '/catTennis';

  getCatTennisInfo = this.endpoint('GET /catTennis/info');
  startCatTennis = this.idempotentEndpoint('POST /catTennis/start', { isStart: true });
  endGame = this.idempotentEndpoint('POST /catTennis/endGame');
}

export const CatTennisAPI = new CatTennisAPIHandler();
