import type { BasicUserInfo } from '../../records';
import type { RoomDocuments } from '../../rooms/protocol';
import type { RoomsAPIHandler } from '../../rooms/RoomsAPI';
import type { TradesAPIHandler } from '../TradesAPI';

/**
 * Everything outside of a trade room that it uses. The app, the back end's computer players and the tests each pass their
 * own.
 */
export interface TradeServices {
  rooms: Pick<RoomsAPIHandler, 'getRoomsInfo' | 'enterRoom' | 'openRoom' | 'saveRoomItems' | 'leaveRoom'>;
  trades: Pick<
    TradesAPIHandler,
    | 'getTrade'
    | 'createTrade'
    | 'agreeTradeV2'
    | 'agreeTradeV3'
    | 'cancelAgreeTrade'
    | 'checkAgreeBoth'
    | 'cancelTrade'
    | 'getLog'
  >;
  getUser(uid: number): Promise<BasicUserInfo>;
  documents: RoomDocuments;
  /** How many of an item the player owns; 0 while the player's items are being loaded. */
  countOf(itemId: number): number;
  /** The back end's clock in milliseconds. */
  now(): number;
}
