import type { Endpoint } from '../records';

/** What a device says about itself at every start. */
export interface ClientInfo {
  clientToken: string;
  uidToken: string;
  pushToken?: string;
  appVersion: string;
  model: string;
  isTablet: boolean;
  osVersion: number | string;
  osName: string;
  deviceRegionCode: string;
  timezone: string;
  launchFirstTime: boolean;
}

/** `statusCode` 401, 521 and 522 are refusals, every other is good. Refusals contain all fields, too. */
export interface ClientRegistration {
  statusCode: number;
  /** "" when the device has no session. */
  uidToken: string;
  regionCode: string;
}

export interface ClientsEndpoints {
  'POST /clients/init': Endpoint<ClientInfo, ClientRegistration>;
  'POST /clients/updatePushToken': Endpoint<{ pushToken: string; clientToken: string }>;
  /** False ends the session, right before the player signs out. True changes nothing. */
  'POST /clients/lastLoggedIn': Endpoint<{ lastLoggedIn: boolean }>;
}
