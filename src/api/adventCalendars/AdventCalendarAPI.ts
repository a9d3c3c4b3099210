import { refusable } from '../asRefusal';
import { BaseAPI } from '../BaseAPI';
import type { AdventCalendarEndpoints } from './records';

export class AdventCalendarAPIHandler extends BaseAPI<AdventCalendarEndpoints> {
  readonly URL = '/adventCalendars';

  getAdventCalendarInfo = this.endpoint('GET /adventCalendars/adventCalendarInfo');
  getAdventCalendarRewards = this.endpoint('GET /adventCalendars/adventCalendarRewards');
  /** Some back ends refuse, perhaps with an HTTP error, once the day's ads are used up. */
  getAdAvailableStatus = refusable(this.endpoint('GET /adventCalendars/adAvailableStatus'));
  rewardAdventCalendarDay = this.idempotentEndpoint('POST /adventCalendars/rewardAdventCalendarDay');
  getAlreadyRewardedItem = this.endpoint('GET /adventCalendars/alreadyRewardedItem');
}

export const AdventCalendarAPI = new AdventCalendarAPIHandler();
