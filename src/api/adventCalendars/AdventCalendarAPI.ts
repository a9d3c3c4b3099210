import { asRefusal } from '../asRefusal';
import { BaseAPI } from '../BaseAPI';
import type { AdventCalendarEndpoints } from './records';

export class AdventCalendarAPIHandler extends BaseAPI<AdventCalendarEndpoints> {
  readonly URL = '/adventCalendars';
  private readonly adStatus = this.endpoint('GET /adventCalendars/adAvailableStatus');

  getAdventCalendarInfo = this.endpoint('GET /adventCalendars/adventCalendarInfo');
  getAdventCalendarRewards = this.endpoint('GET /adventCalendars/adventCalendarRewards');
  /** Some back ends refuse, perhaps with an HTTP error, once the day's ads are used up. */
  getAdAvailableStatus: typeof this.adStatus = () => this.adStatus().catch(asRefusal);
  rewardAdventCalendarDay = this.idempotentEndpoint('POST /adventCalendars/rewardAdventCalendarDay');
  getAlreadyRewardedItem = this.endpoint('GET /adventCalendars/alreadyRewardedItem');
}

export const AdventCalendarAPI = new AdventCalendarAPIHandler();
