import { expect, test } from 'vitest';
import { createStore } from 'zustand/vanilla';
import type { TradeTableItem } from '@/api/rooms/protocol';
import type { TradeRoomState } from '@/api/trades/protocol';
import { TradeStatus } from '@/api/trades/records';
import { watchAgreement, type AgreementNews } from './watchAgreement';

test('reports the partner’s changes to an agreement, but not the player’s own', async () => {
  const state = createStore(
    () =>
      ({
        tradeStatus: TradeStatus.Trading,
        myOk: true,
        enemyOk: true,
        enemyPlus: 0,
        myTableItems: [],
        enemyTableItems: [],
      }) as unknown as TradeRoomState,
  );
  const reported: AgreementNews[] = [];
  watchAgreement({ state } as Parameters<typeof watchAgreement>[0], (news) => reported.push(news));
  const table = () => [{} as TradeTableItem];

  state.setState({ myTableItems: table(), enemyOk: false });
  state.setState({ myOk: false });
  // Lets a moment pass: the partner's new offer, if it came at once, would be reported as the reason why `myOk` ended.
  await Promise.resolve();
  state.setState({ enemyTableItems: table() });
  expect(reported).toEqual([]);

  state.setState({ myOk: true, enemyOk: true });
  state.setState({ myOk: false });
  state.setState({ enemyTableItems: table() });
  state.setState({ enemyOk: false });
  state.setState({ enemyPlus: 1 });
  expect(reported).toEqual([
    'TradeNewsOfferChanged',
    'TradeNewsPartnerTookBack',
    'TradeNewsPartnerWantsMore',
  ]);
});
