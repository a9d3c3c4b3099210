import { BaseAPI } from '../BaseAPI';
import type { CatTennisEndpoints } from './records';

export class CatTennisAPIHandler extends BaseAPI<CatTennisEndpoints> {
  readonly URL = '/catTennis';

  getCatTennisInfo = this.endpoint('GET /catTennis/info');
  startCatTennis = this.paidEndpoint('POST /catTennis/start');
  endGame = this.paidEndpoint('POST /catTennis/endGame');
}

export const CatTennisAPI = new CatTennisAPIHandler();
