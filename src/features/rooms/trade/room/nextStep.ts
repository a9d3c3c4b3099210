import { TradeStatus } from '@/api/trades/records';
import type { TradeRoomState } from '@/api/trades/protocol';

type Seen = Pick<TradeRoomState, 'tradeStatus' | 'myTableItems' | 'enemyTableItems' | 'myOk' | 'enemyOk'> &
  Partial<Pick<TradeRoomState, 'isEnemyAway'>>;

/** The key of the text that says who must do what now. */
export function nextStep({ tradeStatus, myTableItems, enemyTableItems, myOk, enemyOk, isEnemyAway }: Seen) {
  if (tradeStatus !== TradeStatus.Trading) return undefined;
  if (isEnemyAway) return 'TradeStepPartnerAway';
  if (myTableItems.length === 0) return 'TradeStepPut';
  if (enemyTableItems.length === 0) return 'TradeStepPartnerPuts';
  // "Processing trade...": on a slow connection it takes seconds until the back end knows that both agree.
  if (myOk && enemyOk) return 'TradeScreenSystemMessage2';
  if (myOk) return 'TradeStepPartnerAgrees';
  return enemyOk ? 'TradeStepYourTurn' : 'TradeStepAgree';
}

/** The same for a trade with a character: if it has answered the player's offer with nothing, it wants more. */
export function nextStepWithCharacter(state: Seen & { isCharacterThinking: boolean; enemyCancel: boolean }) {
  if (state.isCharacterThinking || state.enemyCancel) return undefined;
  const step = nextStep(state);
  return step === 'TradeStepPartnerPuts' ? 'TradeNewsPartnerWantsMore' : step;
}
