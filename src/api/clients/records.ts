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
  /**
   * Where the back end sends the player's push messages. Each has a link in `data.url`, and also renews the list that the link
   * opens; one without a text does only that.
   *
   * - `zumple://ChatRoom?chatRoomId=5&targetUserUid=1`: player 1 has written
   * - `zumple://Friends?tabStatus=0`: a friend request; `tabStatus=1`: it was accepted
   * - `zumple://InviteList`: an invitation to a trade room
   * - `zumple://Home`: a gift, or the answer to one
   * - `zumple://FourthAnniversary?screen=Raffle`: a fidget has answered a postcard
   */
  'POST /clients/updatePushToken': Endpoint<{ pushToken: string; clientToken: string }>;
  /** False ends the session, right before the player signs out. True changes nothing. */
  'POST /clients/lastLoggedIn': Endpoint<{ lastLoggedIn: boolean }>;
}
