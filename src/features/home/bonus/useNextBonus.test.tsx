import { renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { useNextBonus } from './useNextBonus';

vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useIsFocused: () => true,
}));
afterEach(() => void vi.unstubAllGlobals());

it.each([
  ['a quarter of an hour slow', 15 * 60_000],
  ['a quarter of an hour fast', -15 * 60_000],
])('waits as long as the back end says on a device whose clock is %s', async (_, behind) => {
  const bonus = { remainingMiliseconds: 90_000, nextBonusAdCanRewardedAt: Date.now() + behind + 90_000 };
  vi.stubGlobal('fetch', async () => Response.json({ statusCode: 200, ...bonus }));
  const { result } = renderHook(useNextBonus);
  await vi.waitFor(() => expect(result.current.wait).toBeGreaterThan(85_000));
  expect(result.current.wait).toBeLessThanOrEqual(90_000);
});
