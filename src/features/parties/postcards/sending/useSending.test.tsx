import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { SecondAnniversaryAPI, type RaffleInfo } from '@/api/secondAnniversary';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { useSending } from './useSending';

vi.mock('@/platform/alert');

it('treats status 201 as a refusal, and shows no postcard as sent', async () => {
  vi.spyOn(SecondAnniversaryAPI, 'postUserRaffle').mockResolvedValue({ statusCode: 201 } as never);
  const fox = { id: 9, name: 'Fox' };
  const raffleInfo = { id: 5, raffleItems: [{ id: 3, item: fox }] } as unknown as RaffleInfo;
  const callbacks = { onSent: vi.fn(), onRefused: vi.fn(), onRoundOver: vi.fn() };
  const { result } = renderHook(() => useSending({ raffleInfo, ...callbacks }));
  act(() => result.current.choose(fox as RaffleInfo['raffleItems'][number]['item']));
  result.current.message.set('Come home!');
  await act(async () => result.current.handleSend());
  expect(alert).toHaveBeenCalledExactlyOnceWith(i18n.t('RaffleRefused'));
  expect(callbacks.onRefused).toHaveBeenCalledOnce();
  expect(result.current.sent).toBeUndefined();
});
