import { FavoriteFriend, type BasicUserInfo } from '@/api/records';
import { i18n } from '@/i18n';
import { ThemeColors } from '../theme';
import { avatarPathOf } from './avatarPathOf';
import { displayNameOf } from './displayNameOf';
import { UserProfileRow, type ProfileRowLook } from './UserProfileRow';

interface OtherUserProfileProps extends ProfileRowLook {
  otherUserInfo: BasicUserInfo;
}

const favoriteName = { color: ThemeColors.nickname, fontWeight: 'bold' } as const;

/** Another player as every list of players shows them; close friends have their name in purple. */
export function OtherUserProfile({ otherUserInfo, displayNameTextStyle, ...look }: OtherUserProfileProps) {
  const { username, userFriend } = otherUserInfo;
  const isFavorite = userFriend?.favoriteFriend === FavoriteFriend.favoriteFriend;
  return (
    <UserProfileRow
      {...look}
      userName={username}
      // Players whose account has been erased have no name at all.
      displayName={displayNameOf(otherUserInfo) || (username ? '' : i18n.t('Unknown'))}
      avatarImagePath={avatarPathOf(otherUserInfo)}
      displayNameTextStyle={[displayNameTextStyle, isFavorite && favoriteName]}
    />
  );
}
