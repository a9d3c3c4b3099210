import { BaseAPI } from '../BaseAPI';
import type { FidgetIndexEndpoints } from './records';

export class FidgetIndexAPIHandler extends BaseAPI<FidgetIndexEndpoints> {
  readonly URL = '/fidgetIndex';

  getFidgetIndexList = this.endpoint('GET /fidgetIndex/fidgetIndexListV2', { fidgetIndexList: [] });
  getFidgetIndexItems = this.endpoint('GET /fidgetIndex/fidgetIndexItems', { fidgetIndexItems: [] });
}

export const FidgetIndexAPI = new FidgetIndexAPIHandler();
