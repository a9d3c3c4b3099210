import { expect, it, vi } from 'vitest';
import { acceptGone } from '../acceptGone';
import { InviteAPI } from './InviteAPI';

vi.mock('@/platform/credentials', () => ({ credentials: { getItem: async () => null } }));

it('learns after a lost answer that the invitation is gone, also from an HTTP error', async () => {
  const fetch = vi.fn(async () => new Response(null, { status: 404 }));
  fetch.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  vi.stubGlobal('fetch', fetch);
  expect(await acceptGone(InviteAPI.ignoreInvite({ inviteId: 3 }))).toEqual({ statusCode: 404 });
});
