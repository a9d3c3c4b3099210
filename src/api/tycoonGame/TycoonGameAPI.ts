import { BaseAPI } from '../BaseAPI';
import type { TycoonGameEndpoints } from './records';

export class TycoonGameApiHandler extends BaseAPI<TycoonGameEndpoints> {
  readonly URL = '/tycoonGame';

  getTycoonGameInfo = this.endpoint('GET /tycoonGame/info');
  getIsSpecialGuest = this.endpoint('GET /tycoonGame/isSpecialGuest');
  rewardSpecialGuest = this.idempotentEndpoint('POST /tycoonGame/rewardSpecialGuest');
}

export const TycoonGameAPI = new TycoonGameApiHandler();
