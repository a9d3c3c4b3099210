import type { TradeRoom, TradeRoomState } from '@/api/trades/protocol';
import { TradeStatus } from '@/api/trades/records';

export type AgreementNews =
  'TradeNewsOfferChanged' | 'TradeNewsPartnerTookBack' | 'TradeNewsPartnerWantsMore';

/** Calls `tell` when the partner has changed something about an agreement; the player's own changes are not reported. */
export function watchAgreement(room: Pick<TradeRoom, 'state'>, tell: (news: AgreementNews) => void) {
  let hasJustLostOk = false;
  const read = (now: TradeRoomState, before: TradeRoomState) => {
    if (before.myOk && !now.myOk) {
      // When the partner changes the offer, `myOk` ends first; the new offer follows in the same moment.
      hasJustLostOk = true;
      queueMicrotask(() => (hasJustLostOk = false));
    }
    if (now.tradeStatus !== TradeStatus.Trading) return;
    if (now.enemyPlus !== before.enemyPlus) tell('TradeNewsPartnerWantsMore');
    else if (now.enemyTableItems !== before.enemyTableItems && hasJustLostOk) tell('TradeNewsOfferChanged');
    else if (before.enemyOk && !now.enemyOk && now.myTableItems === before.myTableItems)
      tell('TradeNewsPartnerTookBack');
  };
  return room.state.subscribe(read);
}
