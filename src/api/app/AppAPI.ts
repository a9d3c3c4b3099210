import { BaseAPI } from '../BaseAPI';
import type { AppEndpoints } from './records';

export class AppAPIHandler extends BaseAPI<AppEndpoints> {
  readonly URL = '';

  getMaintenance = this.endpoint('GET /maintenance');
}

export const AppAPI = new AppAPIHandler();
