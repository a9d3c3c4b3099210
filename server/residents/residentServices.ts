import type { TradeServices } from '../../src/api/trades/protocol.ts';
import type { Store } from '../store/Store.ts';
import type { CallBackEnd } from './callAs.ts';
import { localDocuments } from './localDocuments.ts';

/** A trade room's services for somebody who lives in this process: the same endpoints and documents as for players. */
export function residentServices(store: Store, uid: number, call: CallBackEnd): TradeServices {
  const to =
    <Reply>(route: string) =>
    (input: object) =>
      call<Reply>(route, input);
  return {
    rooms: {
      getRoomsInfo: to('GET /rooms/info'),
      openRoom: to('POST /rooms/open'),
      saveRoomItems: to('POST /rooms/roomItems'),
      leaveRoom: to('POST /rooms/leaveAlone'),
    },
    trades: {
      getTrade: to('GET /trades/tradeInfo'),
      createTrade: to('POST /trades/create'),
      agreeTradeV2: to('POST /trades/agreeV2'),
      agreeTradeV3: to('POST /trades/agreeV3'),
      cancelAgreeTrade: to('POST /trades/cancelAgree'),
      checkAgreeBoth: to('POST /trades/agreeBothV3'),
      cancelTrade: to('POST /trades/cancelTrade'),
    },
    getUser: async (other) =>
      (
        await call<{ user: Awaited<ReturnType<TradeServices['getUser']>> }>('GET /users/infoByUid', {
          uid: other,
        })
      ).user,
    documents: localDocuments(store),
    countOf: (itemId) => store.ledger.amount(uid, 'item', itemId),
    now: () => store.now(),
  };
}
