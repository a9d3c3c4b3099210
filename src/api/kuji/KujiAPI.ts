import { BaseAPI } from '../BaseAPI';
import type { KujiEndpoints } from './records';

export class KujiApiHandler extends BaseAPI<KujiEndpoints> {
  readonly URL = '/kuji';

  getKujiList = this.endpoint('GET /kuji/getKujiList');
  getKujiItems = this.endpoint('GET /kuji/getKujiItems');
  drawKujiItem = this.onceEndpoint('POST /kuji/drawKujiItem');
  getRecentAnnounce = this.endpoint('GET /kuji/recentAnnounce');
  getKujiRank = this.endpoint('GET /kuji/kujiRank');
  getAttendanceCountV2 = this.endpoint('GET /kuji/checkAttendanceCountV2');
  drawAttendance = this.onceEndpoint('POST /kuji/drawAttendance');
  addAttendanceCount = this.onceEndpoint('POST /kuji/addCheckAttendanceCount');
  getCostItemInfo = this.endpoint('GET /kuji/costItemInfo');
  postDrawItem = this.onceEndpoint('POST /kuji/drawItem');
  postDrawItemV2 = this.onceEndpoint('POST /kuji/drawItemV2');
  getLotteryList = this.endpoint('GET /kuji/getLotteryList');
  postLotteryDraw = this.onceEndpoint('POST /kuji/drawLottery');
  drawSummerGatcha = this.onceEndpoint('POST /kuji/summerGatcha');
  drawSummerGatchaExchange = this.onceEndpoint('POST /kuji/summerGatchaExchange');
  getLastExchange = this.endpoint('GET /kuji/exchange');
}

export const KujiAPI = new KujiApiHandler();
