import { StyleSheet, View } from 'react-native';
import type { ItemProfileTheme } from '@/api/users/records';
import { Text, ThemeColors } from '@/ui';

interface NameAreaProps {
  displayName?: string;
  username: string;
  /** The name that the viewer gave this friend. */
  nickname?: string;
  theme: ItemProfileTheme | null | undefined;
}

export const NameArea = ({ displayName, username, nickname, theme }: NameAreaProps) => (
  <View style={styles.names}>
    {!!nickname && (
      <Text style={[styles.nickname, theme && { color: ThemeColors.primaryLight }]}>{nickname}</Text>
    )}
    {!!displayName && (
      <Text
        role="heading"
        numberOfLines={1}
        style={[styles.displayName, theme && { color: theme.primaryColor }]}
      >
        {displayName}
      </Text>
    )}
    {username !== '' && (
      <Text style={[styles.username, theme && { color: theme.usernameTextColor }]}>{`@${username}`}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  names: { flexShrink: 1, alignItems: 'center', gap: 3 },
  nickname: { fontSize: 16, fontWeight: 'bold', color: ThemeColors.nickname },
  displayName: { fontSize: 22, fontWeight: 'bold', color: ThemeColors.titleActive },
  username: { fontSize: 15, color: ThemeColors.darkGray },
});
