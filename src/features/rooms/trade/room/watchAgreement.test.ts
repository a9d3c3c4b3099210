import { expect, test } from 'vitest';
import { createStore } from 'zustand/vanilla';
import type { TradeTableItem } from '@/api/rooms/protocol';
import type { TradeRoomState } from '@/api/trades/protocol';
import { TradeStatus } from '@/api/trades/records';
import { watchAgreement, type AgreementNews } from './watchAgreement';

test('only what the partner did to an agreement is news', async () => {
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
  const heard: AgreementNews[] = [];
  watchAgreement({ state } as Parameters<typeof watchAgreement>[0], (news) => heard.push(news));
  const table = () => [{} as TradeTableItem];

  state.setState({ myTableItems: table(), enemyOk: false });
  state.setState({ myOk: false });
  await Promise.resolve();
  state.setState({ enemyTableItems: table() });
  expect(heard).toEqual([]);

  state.setState({ myOk: true, enemyOk: true });
  state.setState({ myOk: false });
  state.setState({ enemyTableItems: table() });
  state.setState({ enemyOk: false });
  state.setState({ enemyPlus: 1 });
  expect(heard).toEqual(['TradeNewsOfferChanged', 'TradeNewsPartnerTookBack', 'TradeNewsPartnerWantsMore']);
});
