import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useRecentWinners } from './useRecentWinners';

vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useNavigation: () => ({ addListener: () => () => {}, isFocused: () => true }),
}));

it('opens a party’s page on its first day where a back end sends null because nobody has won yet', async () => {
  vi.stubGlobal('fetch', async () =>
    Response.json({ statusCode: 200, recentAnnounceList: null, bannerUrl: 'b' }),
  );
  const { result } = renderHook(() => useRecentWinners('newSemester'));
  await vi.waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current).toMatchObject({ isOver: false, data: { recentAnnounceList: [], bannerUrl: 'b' } });
});
