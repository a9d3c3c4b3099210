import { StyleSheet } from 'react-native';
import { useAuth } from '@/session';
import { SCREEN_WIDTH, ThemeColors } from '../theme';
import { UserProfileRow, type ProfileRowLook } from './UserProfileRow';

/** The signed-in player. */
export function UserProfile({
  containerStyle,
  nameContainerStyle,
  displayNameTextStyle,
  usernameTextStyle,
  profileImageStyle,
  ...look
}: ProfileRowLook) {
  const { username, userProfileInfo, avatarInfo } = useAuth((state) => state.userInfo);
  return (
    <UserProfileRow
      nameMinWidth={0}
      nameMaxWidth={SCREEN_WIDTH * 0.45}
      {...look}
      userName={username}
      displayName={userProfileInfo?.displayName ?? ''}
      avatarImagePath={avatarInfo?.imagePath ?? ''}
      containerStyle={[styles.row, containerStyle]}
      nameContainerStyle={[styles.names, nameContainerStyle]}
      displayNameTextStyle={[styles.displayName, displayNameTextStyle]}
      usernameTextStyle={[styles.username, usernameTextStyle]}
      profileImageStyle={[styles.avatar, profileImageStyle]}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, marginTop: 0, marginLeft: 0, padding: 0 },
  avatar: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 2,
    borderColor: ThemeColors.white,
    backgroundColor: ThemeColors.white,
  },
  names: { marginLeft: 0, gap: 0 },
  displayName: { fontSize: 16 },
  username: { fontSize: 13, color: ThemeColors.darkGray },
});
