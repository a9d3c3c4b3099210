import { BaseAPI } from '../BaseAPI';
import type { SecondAnniversaryEndpoints } from './records';

export class SecondAnniversaryApiHandler extends BaseAPI<SecondAnniversaryEndpoints> {
  readonly URL = '/secondAnniversary';

  getSecondAnniversaryInfo = this.endpoint('GET /secondAnniversary/info');
  getAttendanceInfo = this.endpoint('GET /secondAnniversary/attendanceInfo');
  receiveAttendanceReward = this.idempotentEndpoint('POST /secondAnniversary/receiveAttendanceReward');
  exchangeResources = this.endpoint('GET /secondAnniversary/exchangeResource');
  postExchangeCard = this.idempotentEndpoint('POST /secondAnniversary/exchangeItem');
  getExchange = this.endpoint('GET /secondAnniversary/exchange');
  postExchangeItem = this.idempotentEndpoint('POST /secondAnniversary/exchangeItem');
  getRaffleInfo = this.endpoint('GET /secondAnniversary/raffle');
  getUserRaffle = this.endpoint('GET /secondAnniversary/myRaffle', { userRaffleInfo: [] });
  postUserRaffle = this.idempotentEndpoint('POST /secondAnniversary/raffle');
  receiveRaffleReward = this.idempotentEndpoint('POST /secondAnniversary/receiveRaffleReward');
  getIsSendRaffleToday = this.endpoint('GET /secondAnniversary/isSendRaffleToday');
}

export const SecondAnniversaryAPI = new SecondAnniversaryApiHandler();
