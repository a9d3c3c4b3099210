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

  /** `accessToken` came with the answer to the player's verification code. It replaces the session token in this request. */
  resetPassword(body: { password: string }, accessToken: string) {
    return this.post<ReplyOf<VerificationEndpoints['POST /verification/resetPasswordV2']>>({
      endPoint: '/resetPasswordV2',
      body,
      config: { headers: { Authorization: `Bearer ${accessToken}` } },
    });
  }
}

export const VerificationAPI = new VerificationAPIHandler();
