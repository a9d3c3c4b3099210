import type { BasicUserInfo } from '../../records';
import type { RoomDocuments } from '../../rooms/protocol';
import type { RoomsAPIHandler } from '../../rooms/RoomsAPI';
import type { TradesAPIHandler } from '../TradesAPI';

/** What a trade room needs of the world. The app, residents of the back end and tests each bring their own. */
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
  >;
  getUser(uid: number): Promise<BasicUserInfo>;
  documents: RoomDocuments;
  /** How many the player owns; 0 as long as that is uncertain. */
  countOf(itemId: number): number;
  /** The back end's clock in milliseconds. */
  now(): number;
}
