import { StyleSheet, View } from 'react-native';
import { Icon, Picture, softShadow, ThemeColors } from '@/ui';

interface AvatarAreaProps {
  avatarImagePath: string | undefined;
  size?: number;
}

/** The round picture of a player; a person's outline where there is none. */
export const AvatarArea = ({ avatarImagePath, size = 116 }: AvatarAreaProps) => (
  <View style={[styles.ring, { width: size, height: size, borderRadius: size / 2 }]}>
    {avatarImagePath ? (
      <Picture source={avatarImagePath} size={size} contentFit="cover" style={styles.picture} />
    ) : (
      <Icon name="person-outline" size={size * 0.56} color={ThemeColors.darkGray} />
    )}
  </View>
);

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 5,
    borderColor: ThemeColors.white,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  picture: { width: '100%', height: '100%' },
});
