import type { BasicUserInfo } from '@/api/records';

/** The nickname that the player has given this friend, or else the name that the friend has chosen, or else "". */
export const displayNameOf = ({
  userFriend,
  userProfile,
}: Pick<BasicUserInfo, 'userFriend' | 'userProfile'>) =>
  userFriend?.nickname || userProfile?.displayName || '';
