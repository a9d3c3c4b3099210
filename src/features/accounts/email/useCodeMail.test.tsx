import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { CodeRefusal, VerificationAPI } from '@/api/verification';
import { alert } from '@/platform/alert';
import { useCodeMail } from './useCodeMail';

vi.mock('@/platform/alert', () => ({ alert: vi.fn() }));

it.each([
  ['too many were sent today', true, CodeRefusal.TOO_MANY_TODAY],
  ['too many were sent within an hour', false, CodeRefusal.TOO_MANY],
  // Other back ends may not say why.
  ['the reason is unknown', false, undefined],
])('if %s, says to wait for 24 hours: %s', async (_, isForToday, statusMsg) => {
  vi.mocked(alert).mockClear();
  vi.spyOn(VerificationAPI, 'sendEmailVerificationCode').mockResolvedValue({ statusCode: 400, statusMsg });
  const { result } = renderHook(() => useCodeMail('mia@example.com'));
  await act(() => result.current.send());
  expect(alert).toHaveBeenCalledOnce();
  expect(vi.mocked(alert).mock.calls[0]?.[0].includes('24 hours')).toBe(isForToday);
});
