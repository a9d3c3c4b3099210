import type { BasicUserInfo } from '@/api/records';

/** What a card shows of a player, from what every list knows of them. */
export const cardOf = ({ uid, username, userFriend, userProfile, userMeta, userAvatar }: BasicUserInfo) => ({
  uid,
  username,
  nickname: userFriend?.nickname,
  displayName: userProfile?.displayName,
  friendCount: userMeta?.friendCount,
  avatarImagePath: userAvatar?.avatar.imagePath,
  userSocialMediaList: userProfile?.userSocialMediaList,
});
