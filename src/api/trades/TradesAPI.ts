import { BaseAPI } from '../BaseAPI';
import type { TradesEndpoints } from './records';

/** What must reach the back end is asked again until it is answered; there it counts once. */
export class TradesAPIHandler extends BaseAPI<TradesEndpoints> {
  readonly URL = '/trades';

  getTrade = this.endpoint('GET /trades/tradeInfo');
  getTradeItems = this.endpoint('GET /trades/tradeItems');
  createTrade = this.paidEndpoint('POST /trades/create');
  checkAgreeBoth = this.paidEndpoint('POST /trades/agreeBothV3');
  agreeTradeV2 = this.paidEndpoint('POST /trades/agreeV2');
  agreeTradeV3 = this.paidEndpoint('POST /trades/agreeV3');
  cancelAgreeTrade = this.paidEndpoint('POST /trades/cancelAgree');
  uploadEventItem = this.paidEndpoint('POST /trades/uploadEventItemV2');
  cancelTrade = this.paidEndpoint('POST /trades/cancelTrade');
  checkGiftBox = this.paidEndpoint('POST /trades/checkGiftBox');
  getLog = this.endpoint('GET /trades/log');
}

export const TradesAPI = new TradesAPIHandler();
