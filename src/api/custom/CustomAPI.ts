import { BaseAPI } from '../BaseAPI';
import type { CustomEndpoints } from './records';

/** What players draw in the studio and submit: fidgets and parts of adventure maps. */
export class CustomAPIHandler extends BaseAPI<CustomEndpoints> {
  readonly URL = '/custom';

  createCustom = this.idempotentEndpoint('POST /custom/createCustom');
  getCustom = this.endpoint('GET /custom/getCustom', { customs: [] });
  getAsset = this.endpoint('GET /custom/asset', { customs: [] });
  getDisclaimer = this.endpoint('GET /custom/disclaimer');
  getDisclaimerV2 = this.endpoint('GET /custom/disclaimerV2');
  hideCustom = this.endpoint('POST /custom/hide');
}

export const CustomAPI = new CustomAPIHandler();
