import { expect, it, vi } from 'vitest';
import { attribution } from '@/platform/attribution';
import { trackPrize, RIDE_TICKETS, WAVE_COINS } from './trackPrize';

it.each([
  [
    'a ticket by its item id, whatever its name is',
    { itemId: 6875, name: 'Star Ticket' },
    'Get_Anniv4_Ticket',
  ],
  [
    'a ticket by its name if there is no item id',
    { name: '만료된 토뭉행 승차권' },
    'Get_Expired_Anniv4_Ticket',
  ],
  ['nothing for an item that is not in `trackedItems`', { itemId: 6569, name: '파도 코인' }, undefined],
  ['POP even if it is not in `trackedItems`', { type: 'coin' as const }, 'Earn_Pop'],
])('reports %s', (_, prize, category) => {
  const track = vi.spyOn(attribution, 'trackEvent').mockReset();
  trackPrize({ type: 'item', amount: 2, ...prize }, { action: 'Anniv4_Gacha', trackedItems: RIDE_TICKETS });
  expect(track.mock.calls).toEqual(category ? [[category, { action: 'Anniv4_Gacha', value: 2 }]] : []);
});

it('distinguishes broken wave coins from whole ones by their names', () => {
  const track = vi.spyOn(attribution, 'trackEvent').mockReset();
  for (const name of ['부서진 파도 코인', 'Eroded Wave Coin', '파도코인'])
    trackPrize({ type: 'item', amount: 1, name }, { action: 'Secret_Code', trackedItems: WAVE_COINS });
  expect(track.mock.calls.map(([category]) => category)).toEqual([
    'Get_Broken_Coin',
    'Get_Broken_Coin',
    'Get_Wave_Coin',
  ]);
});
