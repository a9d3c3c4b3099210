import { BaseAPI } from '../BaseAPI';
import type { RedeemEndpoints } from './records';

export class RedeemAPIHandler extends BaseAPI<RedeemEndpoints> {
  readonly URL = '/redeem';

  submitRedeem = this.idempotentEndpoint('POST /redeem/');
}

export const RedeemAPI = new RedeemAPIHandler();
