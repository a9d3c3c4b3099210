import { BaseAPI } from '../BaseAPI';
import type { AquariumEndpoints } from './records';

export class AquariumAPIHandler extends BaseAPI<AquariumEndpoints> {
  readonly URL = '/aquarium';

  getAquariumInfo = this.endpoint('GET /aquarium/info');
}

export const AquariumAPI = new AquariumAPIHandler();
