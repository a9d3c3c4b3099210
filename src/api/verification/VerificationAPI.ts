import { BaseAPI, type ReplyOf } from '../BaseAPI';
import type { VerificationEndpoints } from './records';

export class VerificationAPIHandler extends BaseAPI<VerificationEndpoints> {
  readonly URL = '/verification';

  sendVerificationCode = this.endpoint('POST /verification/verificationCode');
  checkVerificationCode = this.endpoint('POST /verification/verifyV2');
  linkUserWithPhonenum = this.endpoint('POST /verification/userPhonenum');
  checkVerified = this.endpoint('GET /verification/verified');
  checkEmailVerified = this.endpoint('GET /verification/emailVerified');
  sendEmailVerificationCode = this.endpoint('POST /verification/emailVerificationCode');
  checkEmailVerificationCode = this.endpoint('POST /verification/emailVerified');
  saveNewEmail = this.endpoint('POST /verification/saveEmail');

  /** The one-time access token stands in for the session token on this one request. */
  resetPassword(body: { password: string }, accessToken: string) {
    return this.post<ReplyOf<VerificationEndpoints['POST /verification/resetPasswordV2']>>({
      endPoint: '/resetPasswordV2',
      body,
      config: { headers: { Authorization: `Bearer ${accessToken}` } },
    });
  }
}

export const VerificationAPI = new VerificationAPIHandler();
