import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { CodeRefusal, VerificationAPI } from '@/api/verification';
import { alert } from '@/platform/alert';
import { useCodeMail } from './useCodeMail';

vi.mock('@/platform/alert', () => ({ alert: vi.fn() }));

it.each([
  ['today', CodeRefusal.TOO_MANY_TODAY, true],
  ['within an hour', CodeRefusal.TOO_MANY, false],
  // Other back ends do not say why.
  ['for an unknown reason', undefined, false],
])('says to wait for 24 hours if a code is refused %s: %s', async (_, statusMsg, isForToday) => {
  vi.mocked(alert).mockClear();
  vi.spyOn(VerificationAPI, 'sendEmailVerificationCode').mockResolvedValue({ statusCode: 400, statusMsg });
  const { result } = renderHook(() => useCodeMail('mia@example.com'));
  await act(() => result.current.send());
  expect(alert).toHaveBeenCalledOnce();
  expect(vi.mocked(alert).mock.calls[0]?.[0].includes('24 hours')).toBe(isForToday);
});
