import { answering, InviteAPI } from '@/api/invite';

const GONE = 404;

/** Lists show it no more from now on, unless it fails. */
export async function declineInvite(inviteId: number, refresh: () => Promise<void>): Promise<void> {
  answering.add(inviteId);
  try {
    const { statusCode } = await InviteAPI.ignoreInvite({ inviteId });
    if (statusCode !== 201 && statusCode !== GONE) throw new Error(`refused with ${statusCode}`);
    await refresh();
  } finally {
    answering.delete(inviteId);
  }
}
