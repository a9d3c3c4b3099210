import { BaseAPI } from '../BaseAPI';
import type { FidgetIndexEndpoints } from './records';

export class FidgetIndexAPIHandler extends BaseAPI<FidgetIndexEndpoints> {
  readonly URL = '/fidgetIndex';

  getFidgetIndexList = this.endpoint('GET /fidgetIndex/fidgetIndexListV2');
  getFidgetIndexItems = this.endpoint('GET /fidgetIndex/fidgetIndexItems');
}

export const FidgetIndexAPI = new FidgetIndexAPIHandler();
