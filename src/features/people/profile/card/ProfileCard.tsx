import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { UserSocialMedia } from '@/api/records';
import type { ItemProfileTheme } from '@/api/users/records';
import { useAuth } from '@/session';
import { gradient, SCREEN_WIDTH, ThemeColors } from '@/ui';
import { CollectionArea } from '../collections/CollectionArea';
import { ThemeBackground } from '../room/ThemeBackground';
import { AvatarArea } from '../sections/AvatarArea';
import { ButtonRow } from '../sections/ButtonRow';
import { LinkWarning } from '../sections/LinkWarning';
import { NameArea } from '../sections/NameArea';

/** The player on the card. Some screens know only a part of this. */
export interface ShownPlayer {
  uid: number;
  username?: string;
  displayName?: string;
  /** The viewer's own name for this friend. */
  nickname?: string;
  friendCount?: number;
  avatarImagePath?: string;
  userSocialMediaList?: readonly UserSocialMedia[];
}

interface ProfileCardProps extends ShownPlayer {
  theme: ItemProfileTheme | null | undefined;
  button?: ReactNode;
  links?: ReactNode;
  /** Called by a press on the card that hits none of its buttons. */
  onPress?: () => void;
  children?: ReactNode;
}

/** What the player's own card and the cards of other players have in common. */
export function ProfileCard({
  theme,
  uid,
  username = '',
  displayName = '',
  nickname,
  friendCount,
  avatarImagePath,
  userSocialMediaList,
  button,
  links,
  onPress,
  children,
}: ProfileCardProps) {
  const gameHasCollections = useAuth((state) => state.collections.length > 0);
  const [height, setHeight] = useState(0);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.card}
    >
      {theme && height > 0 && (
        <>
          <ThemeBackground
            {...theme}
            containerWidth={WIDTH}
            containerHeight={height}
            backgroundImageStyle={styles.round}
          />
          <View style={styles.shade} />
        </>
      )}
      <AvatarArea avatarImagePath={avatarImagePath} size={88} />
      <NameArea displayName={displayName} username={username} nickname={nickname} theme={theme} />
      <ButtonRow theme={theme} friendCount={friendCount} button={button} />
      {links}
      {gameHasCollections && <CollectionArea targetUid={uid} isShownInModal />}
      {links && <LinkWarning links={userSocialMediaList} theme={theme} />}
      {children}
    </Pressable>
  );
}

const WIDTH = SCREEN_WIDTH * 0.8;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    alignItems: 'center',
    gap: 14,
    paddingTop: 26,
    paddingBottom: 24,
    paddingHorizontal: 16,
    borderRadius: 24,
    overflow: 'hidden',
    cursor: 'auto',
    backgroundColor: ThemeColors.white,
    ...gradient('linear-gradient(#FFDFF1, #FFFFFF 45%)'),
  },
  round: { borderRadius: 20 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(28, 12, 66, 0.5)', pointerEvents: 'none' },
});
