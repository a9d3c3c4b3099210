import { TradeStatus } from '@/api/trades/records';
import type { TradeRoomState } from '@/api/trades/protocol';

type Seen = Pick<TradeRoomState, 'tradeStatus' | 'myTableItems' | 'enemyTableItems' | 'myOk' | 'enemyOk'>;

/** Who must do what now, as the key of its text. */
export function nextStep({ tradeStatus, myTableItems, enemyTableItems, myOk, enemyOk }: Seen) {
  if (tradeStatus !== TradeStatus.Trading) return undefined;
  if (myTableItems.length === 0) return 'TradeStepPut';
  if (enemyTableItems.length === 0) return 'TradeStepPartnerPuts';
  if (myOk) return 'TradeStepPartnerAgrees';
  return enemyOk ? 'TradeStepYourTurn' : 'TradeStepAgree';
}
