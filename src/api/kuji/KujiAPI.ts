import { BaseAPI } from '../BaseAPI';
import type { KujiEndpoints } from './records';

export class KujiApiHandler extends BaseAPI<KujiEndpoints> {
  readonly URL = '/kuji';

  getKujiList = this.endpoint('GET /kuji/getKujiList');
  getKujiItems = this.endpoint('GET /kuji/getKujiItems');
  drawKujiItem = this.paidEndpoint('POST /kuji/drawKujiItem');
  getRecentAnnounce = this.endpoint('GET /kuji/recentAnnounce');
  getKujiRank = this.endpoint('GET /kuji/kujiRank');
  getAttendanceCountV2 = this.endpoint('GET /kuji/checkAttendanceCountV2');
  drawAttendance = this.paidEndpoint('POST /kuji/drawAttendance');
  addAttendanceCount = this.paidEndpoint('POST /kuji/addCheckAttendanceCount');
  getCostItemInfo = this.endpoint('GET /kuji/costItemInfo');
  postDrawItem = this.paidEndpoint('POST /kuji/drawItem');
  postDrawItemV2 = this.paidEndpoint('POST /kuji/drawItemV2');
  getLotteryList = this.endpoint('GET /kuji/getLotteryList');
  postLotteryDraw = this.paidEndpoint('POST /kuji/drawLottery');
  drawSummerGatcha = this.paidEndpoint('POST /kuji/summerGatcha');
  drawSummerGatchaExchange = this.paidEndpoint('POST /kuji/summerGatchaExchange');
  getLastExchange = this.endpoint('GET /kuji/exchange');
}

export const KujiAPI = new KujiApiHandler();
