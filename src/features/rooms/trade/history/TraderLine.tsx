import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BasicUserInfo } from '@/api/records';
import { ImageAssets, Picture, ThemeColors } from '@/ui';
import { OtherUserProfile, UserProfile } from '@/ui/players';

interface TraderLineProps {
  /** Undefined for the player's own line. */
  partner?: BasicUserInfo;
  /** The host of the room has a crown. */
  isHost: boolean;
  onPress?: () => void;
}

const FACE = 38;

/** One of the two players of a past trade. */
export function TraderLine({ partner, isHost, onPress }: TraderLineProps) {
  const look = {
    onPress,
    nameMinWidth: 0,
    defaultProfileSize: FACE,
    defaultAvatarStyle: styles.defaultAvatar,
    containerStyle: styles.player,
    nameContainerStyle: styles.names,
    profileImageStyle: styles.face,
    displayNameTextStyle: styles.name,
    usernameTextStyle: styles.username,
  };
  return (
    <Crowned isHost={isHost}>
      {partner ? <OtherUserProfile {...look} otherUserInfo={partner} /> : <UserProfile {...look} />}
    </Crowned>
  );
}

const Crowned = ({ isHost, children }: { isHost: boolean; children: ReactNode }) => (
  <View style={styles.row}>
    {children}
    {isHost && <Picture source={ImageAssets.crown} size={CROWN} style={styles.crown} />}
  </View>
);

const CROWN = 20;

const styles = StyleSheet.create({
  row: { flexShrink: 1 },
  player: { flexShrink: 1, gap: 0, marginTop: 0, marginLeft: 0, padding: 0 },
  names: { flexShrink: 1, marginLeft: 8 },
  defaultAvatar: { color: ThemeColors.primaryLight },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2, borderWidth: 0 },
  name: { fontSize: 14, color: ThemeColors.titleActive },
  username: { fontSize: 12, color: ThemeColors.lightblueGray },
  crown: {
    position: 'absolute',
    top: -9,
    left: FACE / 2 - CROWN / 2,
    width: CROWN,
    height: CROWN,
  },
});
