import type { UserInfo } from '@/api/users/records';

/** The name that the signed-in player has chosen, or else @ and the username: never empty. */
export const ownNameOf = ({ username, userProfileInfo }: Pick<UserInfo, 'username' | 'userProfileInfo'>) =>
  userProfileInfo.displayName || `@${username}`;
