import { ThemeColors } from '../theme';
import { UserProfileRow, type ProfileRowLook } from './UserProfileRow';

interface CreatorProfileProps extends ProfileRowLook {
  displayName?: string;
  creatorProfileInfo: { nickname: string; avatarImagePath: string };
}

const framed = { borderWidth: 1, borderColor: ThemeColors.line };

/** A row with the picture and the name of a creator, whose works are for sale. */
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
