import type { UserSearchHit } from '@/api/users/records';
import { UsersAPI } from '@/api/users';

/** Whose user name begins so, "@" or not. Nobody in particular: players who like to make friends. */
export async function findPlayers(text: string): Promise<readonly UserSearchHit[]> {
  const username = text.trim().replace(/^@/, '');
  const { basicUserInfoWithMutualFriendStatusList } = await UsersAPI.getBasicUserInfoWithMutualFriendStatus({
    username,
  });
  return basicUserInfoWithMutualFriendStatusList ?? [];
}
