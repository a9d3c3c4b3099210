import { BaseAPI } from '../BaseAPI';
import type { ClientsEndpoints } from './records';

export class ClientsAPIHandler extends BaseAPI<ClientsEndpoints> {
  readonly URL = '/clients';

  init = this.endpoint('POST /clients/init');
  updatePushToken = this.endpoint('POST /clients/updatePushToken');
  saveLastLoggedInInfo = this.endpoint('POST /clients/lastLoggedIn');
}

export const ClientsAPI = new ClientsAPIHandler();
