import type { BasicUserInfo } from '@/api/records';

/** The name that the player gave a friend, else the one they gave themselves, else none. */
export const displayNameOf = ({
  userFriend,
  userProfile,
}: Pick<BasicUserInfo, 'userFriend' | 'userProfile'>) =>
  userFriend?.nickname || userProfile?.displayName || '';
