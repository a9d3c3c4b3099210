import { BaseAPI } from '../BaseAPI';
import type { AuthEndpoints } from './records';

export class AuthAPIHandler extends BaseAPI<AuthEndpoints> {
  readonly URL = '/auth';

  validateToken = this.endpoint('POST /auth/validateToken');
}

export const AuthAPI = new AuthAPIHandler();
