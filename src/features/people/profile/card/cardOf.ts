import type { BasicUserInfo } from '@/api/records';
import { avatarPathOf } from '@/ui/players';

/** What a player's card shows, taken from the record that every list of players has. */
export const cardOf = ({ uid, username, userFriend, userProfile, userMeta, userAvatar }: BasicUserInfo) => ({
  uid,
  username,
  nickname: userFriend?.nickname,
  displayName: userProfile?.displayName,
  friendCount: userMeta?.friendCount,
  avatarImagePath: avatarPathOf({ userAvatar }),
  userSocialMediaList: userProfile?.userSocialMediaList ?? [],
});
