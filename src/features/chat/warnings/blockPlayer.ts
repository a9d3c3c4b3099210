import { ChatUtils } from '@/api/chat';
import { UsersAPI } from '@/api/users';
import { auth } from '@/session';

/** Blocks a player everywhere: on the back end, and in the room of the two. */
export async function blockPlayer(uid: number): Promise<void> {
  const { statusCode } = await UsersAPI.blockUser({ blockGetterUid: uid });
  if (statusCode !== 200) throw new Error(`Player ${uid} was not blocked: ${statusCode}`);
  await ChatUtils.handleBlockUser(uid, auth.getState().userInfo.uid);
}
