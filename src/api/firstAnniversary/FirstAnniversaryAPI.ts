import { BaseAPI } from '../BaseAPI';
import type { FirstAnniversaryEndpoints } from './records';

class FirstAnniversaryApi extends BaseAPI<FirstAnniversaryEndpoints> {
  readonly URL = '/firstAnniversary';

  getAttendanceProgress = this.endpoint('GET /firstAnniversary/attendanceProgress');
  postAttendance = this.paidEndpoint('POST /firstAnniversary/attendanceUS');
  getItemRanks = this.endpoint('GET /firstAnniversary/itemRank');
  getRankItems = this.endpoint('GET /firstAnniversary/rankItems');
  getAnnounces = this.endpoint('GET /firstAnniversary/exchangeAnnounces');
  isCanGetAttendanceReward = this.endpoint('GET /firstAnniversary/canRewardAttendanceUS');
  getSecondRoulette = this.endpoint('GET /firstAnniversary/secondTicketRoulette');
  postSecondRoulette = this.paidEndpoint('POST /firstAnniversary/secondTicketRoulette');
}

export const FirstAnniversaryAPI = new FirstAnniversaryApi();
