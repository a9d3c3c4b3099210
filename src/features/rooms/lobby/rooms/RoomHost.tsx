import { StyleSheet, View } from 'react-native';
import { RoomType, type RoomInfo } from '@/api/rooms/records';
import { Picture, Text, ThemeColors } from '@/ui';
import { OtherUserProfile } from '@/ui/players';

const FACE = 38;

const isColour = (text = '') => /^#[0-9a-f]{6}$/i.test(text);

/** Who waits in a room: a player, or one of the game's characters with a ring of its own colour. */
export function RoomHost({ room, isDark }: { room: RoomInfo; isDark: boolean }) {
  const { user, roomEvent, roomType } = room;
  if (!user) return null;
  if (roomType === RoomType.Public) {
    return (
      <OtherUserProfile
        otherUserInfo={user}
        nameMinWidth={0}
        defaultProfileSize={FACE}
        defaultAvatarStyle={styles.defaultAvatar}
        containerStyle={styles.player}
        profileImageStyle={styles.face}
        displayNameTextStyle={[styles.name, isDark && styles.light]}
        usernameTextStyle={styles.username}
      />
    );
  }
  const colour = isColour(roomEvent?.profileBorderColor) ? roomEvent?.profileBorderColor : undefined;
  return (
    <View style={styles.character}>
      <Picture
        source={roomEvent?.profileImage}
        size={FACE}
        contentFit="cover"
        style={[styles.face, styles.ring, { borderColor: colour ?? ThemeColors.santaRed }]}
      />
      <Text numberOfLines={1} style={[styles.name, { color: colour ?? ThemeColors.darkGray }]}>
        {user.username}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1, marginTop: 0, marginLeft: 0, padding: 0 },
  character: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  defaultAvatar: { color: ThemeColors.primaryLight },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2 },
  ring: { borderWidth: 2 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: ThemeColors.titleActive },
  light: { color: ThemeColors.white },
  username: { fontSize: 12, color: ThemeColors.lightblueGray },
});
