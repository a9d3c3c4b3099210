import { BaseAPI } from '../BaseAPI';
import type { KujiEndpoints } from './records';

export class KujiApiHandler extends BaseAPI<KujiEndpoints> {
  readonly URL = '/kuji';

  getKujiList = this.endpoint('GET /kuji/getKujiList');
  getKujiItems = this.endpoint('GET /kuji/getKujiItems');
  drawKujiItem = this.endpoint('POST /kuji/drawKujiItem');
  getRecentAnnounce = this.endpoint('GET /kuji/recentAnnounce');
  getKujiRank = this.endpoint('GET /kuji/kujiRank');
  getAttendanceCountV2 = this.endpoint('GET /kuji/checkAttendanceCountV2');
  drawAttendance = this.endpoint('POST /kuji/drawAttendance');
  addAttendanceCount = this.endpoint('POST /kuji/addCheckAttendanceCount');
  getCostItemInfo = this.endpoint('GET /kuji/costItemInfo');
  postDrawItem = this.endpoint('POST /kuji/drawItem');
  postDrawItemV2 = this.endpoint('POST /kuji/drawItemV2');
  getLotteryList = this.endpoint('GET /kuji/getLotteryList');
  postLotteryDraw = this.endpoint('POST /kuji/drawLottery');
  drawSummerGatcha = this.endpoint('POST /kuji/summerGatcha');
  drawSummerGatchaExchange = this.endpoint('POST /kuji/summerGatchaExchange');
  getLastExchange = this.endpoint('GET /kuji/exchange');
}

export const KujiAPI = new KujiApiHandler();
