import { BaseAPI } from '../BaseAPI';
import type { PlaysEndpoints } from './records';

export class PlaysAPIHandler extends BaseAPI<PlaysEndpoints> {
  readonly URL = '/plays';

  getPlaysInfoByRoomId = this.endpoint('GET /plays/infoByRoomId');
  getPlaysInfoByRoomIdV2 = this.endpoint('GET /plays/infoByRoomIdV2');
  createPlays = this.idempotentEndpoint('POST /plays/create', { isStart: true });
  savePlayResult = this.idempotentEndpoint('POST /plays/goal');
}

export const PlaysAPI = new PlaysAPIHandler();
