import { i18n } from '@/i18n';
import { getUserInfo, navigate, useAuth } from '@/session';
import { PillButton } from '@/ui/page';
import { ProfileBoard } from '../room/ProfileBoard';
import { ProfileRoom } from '../room/ProfileRoom';
import { useProfileTheme } from '../room/useProfileTheme';
import { NameArea } from '../sections/NameArea';
import { MyAvatar } from './MyAvatar';

/** The player's own profile. It shows every change of the player's record at once. */
export function MyProfile() {
  const { uid, username, userProfileInfo, userMeta } = useAuth((state) => state.userInfo);
  // Undefined while it loads, null for the plain room.
  const theme = useProfileTheme(uid);
  return (
    <ProfileRoom title={i18n.t('MyProfile')} theme={theme}>
      {theme !== undefined && (
        <ProfileBoard
          uid={uid}
          theme={theme}
          avatar={<MyAvatar />}
          names={<NameArea displayName={userProfileInfo.displayName} username={username} theme={theme} />}
          button={
            <PillButton
              text={i18n.t('EditProfile')}
              onPress={() => navigate('EditProfile')}
              containerStyle={[
                { minHeight: 42, minWidth: 120 },
                theme && { backgroundColor: theme.primaryColor },
              ]}
            />
          }
          friendCount={userMeta.friendCount}
          bio={userProfileInfo.bio}
          userSocialMediaList={userProfileInfo.userSocialMediaList}
          onRefresh={getUserInfo}
        />
      )}
    </ProfileRoom>
  );
}
