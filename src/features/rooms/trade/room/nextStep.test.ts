import { expect, it } from 'vitest';
import { TradeStatus } from '@/api/trades/records';
import { nextStep, nextStepWithCharacter } from './nextStep';

const fidget = { id: 1 } as never;
const table = {
  tradeStatus: TradeStatus.Trading,
  myTableItems: [fidget],
  enemyTableItems: [],
  myOk: false,
  enemyOk: false,
  isCharacterThinking: false,
  enemyCancel: false,
};

it('tells a player who has agreed that the trade is being processed, or that the partner has yet to agree or is away', () => {
  const agreed = { ...table, enemyTableItems: [fidget], myOk: true, enemyOk: true };
  expect(nextStep(agreed)).toBe('TradeScreenSystemMessage2');
  expect(nextStep({ ...agreed, enemyOk: false })).toBe('TradeStepPartnerAgrees');
  expect(nextStep({ ...agreed, enemyOk: false, isEnemyAway: true })).toBe('TradeStepPartnerAway');
});

it.each([
  ['is still thinking', { isCharacterThinking: true }, undefined],
  ['has answered with nothing', {}, 'TradeNewsPartnerWantsMore'],
  ['has answered with a fidget', { enemyTableItems: [fidget] }, 'TradeStepAgree'],
  ['has left', { enemyCancel: true }, undefined],
])('shows the right next step with a character that %s', (_, change, step) => {
  expect(nextStepWithCharacter({ ...table, ...change })).toBe(step);
});
