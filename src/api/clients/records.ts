import type { Endpoint } from '../records';

/** What a device says about itself at every start. */
export interface ClientInfo {
  /** Made by the app at its first start. By it, the back end knows which player a push token belongs to. */
  clientToken: string;
  /** The session's token; "" if nobody is signed in. */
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

/**
 * `statusCode` 521 or 522: the session has ended; 401: the app asks the player to restart it; any other is good. Refusals
 * contain all fields, too.
 */
export interface ClientRegistration {
  statusCode: number;
  /**
   * "" when the device has no session. It may be a new token. The old one must stay valid until the new one is used: the
   * answer may be lost.
   */
  uidToken: string;
  /** The edition, "KR" or "US": the account's, or the device's if nobody is signed in. */
  regionCode: string;
}

export interface ClientsEndpoints {
  'POST /clients/init': Endpoint<ClientInfo, ClientRegistration>;
  /**
   * Where the back end sends the player's push messages. Each has a link in `data.url`, which a tap opens. An open app also renews
   * the list behind the link. If only that is wanted, as when a friendship ends, send the link without a notification.
   *
   * - `zumple://ChatRoom?chatRoomId=5&targetUserUid=1`: player 1 has written
   * - `zumple://Friends?tabStatus=0`: a friend request; `tabStatus=1`: it was accepted
   * - `zumple://InviteList`: an invitation to a trade room
   * - `zumple://Home`: a gift, or the answer to one
   * - `zumple://FourthAnniversary?screen=Raffle`: a fidget has answered a postcard
   */
  'POST /clients/updatePushToken': Endpoint<{ pushToken: string; clientToken: string }>;
  /** False ends the session and the device's push messages, right before the player signs out. True changes nothing. */
  'POST /clients/lastLoggedIn': Endpoint<{ lastLoggedIn: boolean }>;
}
