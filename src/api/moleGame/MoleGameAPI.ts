import { BaseAPI } from '../BaseAPI';
import type { MoleGameEndpoints } from './records';

export class MoleGameAPIHandler extends BaseAPI<MoleGameEndpoints> {
  readonly URL = '/moleGame';

  getMoleGameInfo = this.endpoint('GET /moleGame/info');
  startMoleGame = this.idempotentEndpoint('POST /moleGame/start', { isStart: true });
  endMoleGame = this.idempotentEndpoint('POST /moleGame/end');
}

export const MoleGameAPI = new MoleGameAPIHandler();
