import { BaseAPI } from '../BaseAPI';
import type { MoleGameEndpoints } from './records';

export class MoleGameAPIHandler extends BaseAPI<MoleGameEndpoints> {
  readonly URL = '/moleGame';

  getMoleGameInfo = this.endpoint('GET /moleGame/info');
  startMoleGame = this.onceEndpoint('POST /moleGame/start');
  endMoleGame = this.onceEndpoint('POST /moleGame/end');
}

export const MoleGameAPI = new MoleGameAPIHandler();
