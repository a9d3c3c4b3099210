import type { BasicUserInfo } from '@/api/records';

/** By any name under which the player knows them. */
export const isFound = ({ username, userFriend, userProfile }: BasicUserInfo, searched: string) =>
  [username, userFriend?.nickname, userProfile?.displayName].some((name) =>
    name?.toLowerCase().includes(searched.toLowerCase()),
  );
