import { BaseAPI } from '../BaseAPI';
import type { SecondAnniversaryEndpoints } from './records';

export class SecondAnniversaryApiHandler extends BaseAPI<SecondAnniversaryEndpoints> {
  readonly URL = '/secondAnniversary';

  getSecondAnniversaryInfo = this.endpoint('GET /secondAnniversary/info');
  getAttendanceInfo = this.endpoint('GET /secondAnniversary/attendanceInfo');
  receiveAttendanceReward = this.onceEndpoint('POST /secondAnniversary/receiveAttendanceReward');
  exchangeResources = this.endpoint('GET /secondAnniversary/exchangeResource');
  postExchangeCard = this.onceEndpoint('POST /secondAnniversary/exchangeItem');
  getExchange = this.endpoint('GET /secondAnniversary/exchange');
  postExchangeItem = this.onceEndpoint('POST /secondAnniversary/exchangeItem');
  getRaffleInfo = this.endpoint('GET /secondAnniversary/raffle');
  getUserRaffle = this.endpoint('GET /secondAnniversary/myRaffle');
  postUserRaffle = this.onceEndpoint('POST /secondAnniversary/raffle');
  receiveRaffleReward = this.onceEndpoint('POST /secondAnniversary/receiveRaffleReward');
  getIsSendRaffleToday = this.endpoint('GET /secondAnniversary/isSendRaffleToday');
}

export const SecondAnniversaryAPI = new SecondAnniversaryApiHandler();
