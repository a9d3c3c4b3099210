import { ThemeColors } from '../theme';
import { UserProfileRow, type ProfileRowLook } from './UserProfileRow';

interface CreatorProfileProps extends ProfileRowLook {
  displayName?: string;
  creatorProfileInfo: { nickname: string; avatarImagePath: string };
}

const framed = { borderWidth: 1, borderColor: ThemeColors.line };

/** The maker of an item. */
export function CreatorProfile({
  displayName,
  creatorProfileInfo,
  profileImageStyle,
  ...look
}: CreatorProfileProps) {
  return (
    <UserProfileRow
      {...look}
      userName=""
      displayName={displayName || creatorProfileInfo.nickname}
      avatarImagePath={creatorProfileInfo.avatarImagePath}
      profileImageStyle={[framed, profileImageStyle]}
    />
  );
}
