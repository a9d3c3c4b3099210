import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text, ThemeColors } from '@/ui';

interface NameAreaProps {
  displayName?: string;
  username: string;
  /** The name that the viewer gave this friend. */
  nickname?: string;
  nicknameTextStyle?: StyleProp<TextStyle>;
  displayNameTextStyle?: StyleProp<TextStyle>;
  usernameTextStyle?: StyleProp<TextStyle>;
}

export const NameArea = ({
  displayName,
  username,
  nickname,
  nicknameTextStyle,
  displayNameTextStyle,
  usernameTextStyle,
}: NameAreaProps) => (
  <View style={styles.names}>
    {!!nickname && <Text style={[styles.nickname, nicknameTextStyle]}>{nickname}</Text>}
    {!!displayName && (
      <Text role="heading" numberOfLines={1} style={[styles.displayName, displayNameTextStyle]}>
        {displayName}
      </Text>
    )}
    {username !== '' && <Text style={[styles.username, usernameTextStyle]}>{`@${username}`}</Text>}
  </View>
);

const styles = StyleSheet.create({
  names: { flexShrink: 1, alignItems: 'center', gap: 3 },
  nickname: { fontSize: 16, fontWeight: 'bold', color: ThemeColors.nickname },
  displayName: { fontSize: 22, fontWeight: 'bold', color: ThemeColors.titleActive },
  username: { fontSize: 15, color: ThemeColors.darkGray },
});
