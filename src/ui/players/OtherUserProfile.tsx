import { FavoriteFriend, type BasicUserInfo } from '@/api/records';
import { ThemeColors } from '../theme';
import { displayNameOf } from './displayNameOf';
import { UserProfileRow, type ProfileRowLook } from './UserProfileRow';

interface OtherUserProfileProps extends ProfileRowLook {
  otherUserInfo: BasicUserInfo;
}

const favoriteName = { color: ThemeColors.nickname, fontWeight: 'bold' } as const;

/** Another player as every list of players shows them; close friends have their name in purple. */
export function OtherUserProfile({ otherUserInfo, displayNameTextStyle, ...look }: OtherUserProfileProps) {
  const { username, userAvatar, userFriend } = otherUserInfo;
  const isFavorite = userFriend?.favoriteFriend === FavoriteFriend.favoriteFriend;
  return (
    <UserProfileRow
      {...look}
      userName={username}
      displayName={displayNameOf(otherUserInfo)}
      avatarImagePath={userAvatar?.avatar.imagePath ?? ''}
      displayNameTextStyle={[displayNameTextStyle, isFavorite && favoriteName]}
    />
  );
}
