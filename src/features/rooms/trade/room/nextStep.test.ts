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
  isWaiting: false,
  enemyCancel: false,
};

it('waits for nobody who has agreed already, while a bad line still carries the own agreement', () => {
  const agreed = { ...table, enemyTableItems: [fidget], myOk: true, enemyOk: true };
  expect(nextStep(agreed)).toBe('TradeScreenSystemMessage2');
  expect(nextStep({ ...agreed, enemyOk: false })).toBe('TradeStepPartnerAgrees');
  expect(nextStep({ ...agreed, enemyOk: false, isEnemyAway: true })).toBe('TradeStepPartnerAway');
});

it.each([
  ['thinks about the table', { isWaiting: true }, undefined],
  ['has answered with nothing', {}, 'TradeNewsPartnerWantsMore'],
  ['has answered with a fidget', { enemyTableItems: [fidget] }, 'TradeStepAgree'],
  ['has left', { enemyCancel: true }, undefined],
])('a character that %s', (_, change, step) => {
  expect(nextStepWithCharacter({ ...table, ...change })).toBe(step);
});
