import { StyleSheet } from 'react-native';
import { Icon, Picture, ThemeColors } from '@/ui';

interface ChatAvatarProps {
  /** Without a path, or with an empty one, an icon of a person is shown. */
  imagePath: string | undefined;
  size?: number;
}

export const ChatAvatar = ({ imagePath, size = 40 }: ChatAvatarProps) =>
  imagePath ? (
    <Picture
      source={imagePath}
      size={size}
      contentFit="cover"
      style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }]}
    />
  ) : (
    <Icon name="person-circle" size={size} color={ThemeColors.primaryLight} />
  );

const styles = StyleSheet.create({ picture: { backgroundColor: ThemeColors.white } });
